import {OtpStep} from '@/trovik/onboarding/common/otp/OtpStep';
import type {Otp} from '@/trovik/onboarding/common/otp/useOtp';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {RetailerNote} from '../RetailerNote';
import {otpRules, useVerifyOtp} from './useVerifyOtp';

const resendLabel = ({left}: Otp) =>
  left === 0 || left === otpRules.secondsToResend
    ? 'Resend Code '
    : `Resend Code in ${left}${OnboardingConst.SECS}`;

export function VerifyOtp() {
  const {mobileNo, otp, verify} = useVerifyOtp();
  return (
    <OtpStep
      label={OnboardingConst.ENTER_RETAILER_MOBILE_NUMBER}
      mobileNo={mobileNo}
      otp={otp}
      resendLabel={resendLabel}
      onVerify={verify}
      note={<RetailerNote text={OnboardingConst.RETAILER_CHARGING} />}
    />
  );
}
