/*
 * Draws the code step for the number that the OTP went to. The state of the code and its
 * verification come from `useVerifyOtp`, and the shared `OtpStep` does the rest of the drawing.
 */
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {OtpStep} from '@/trovik/onboarding/common/otp/OtpStep';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {LocationDisclaimer} from './LocationDisclaimer';
import {useVerifyOtp} from './useVerifyOtp';

export function DistributorVerifyOtp({route: {params}}: ScreenProps<'distributorVerifyOtp'>) {
  const {otp, verify} = useVerifyOtp(params);
  return (
    <OtpStep
      label={OnboardingConst.ENTER_DISTRIBUTOR_MOBILE_NUMBER}
      mobileNo={params.keymobile}
      otp={otp}
      verifyStops
      onVerify={verify}
      note={<LocationDisclaimer />}
    />
  );
}
