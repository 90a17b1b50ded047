/*
 * Takes the distributor's mobile number, sends the first OTP to it and then opens the verification
 * step. What `useFirstOtp` reports as sent becomes that route's params, from which the step
 * verifies and resends.
 */
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {MobileStep} from '@/trovik/onboarding/common/otp/MobileStep';
import {useFirstOtp} from '@/trovik/onboarding/common/otp/useOtpLogin';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {LocationDisclaimer} from './LocationDisclaimer';
import {sendOTP} from './otpRequests';

export function DistributorSendOtp() {
  const send = useFirstOtp(sendOTP, sent => openRoute('distributorVerifyOtp', sent));
  return (
    <MobileStep
      label={OnboardingConst.ENTER_DISTRIBUTOR_MOBILE_NUMBER}
      note={<LocationDisclaimer />}
      onSend={send}
    />
  );
}
