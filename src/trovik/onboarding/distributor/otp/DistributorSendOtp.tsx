import {MobileStep} from '@/trovik/onboarding/common/otp/MobileStep';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {LocationDisclaimer} from './LocationDisclaimer';
import {useSendOtp} from './useSendOtp';

export function DistributorSendOtp() {
  const send = useSendOtp();
  return (
    <MobileStep
      label={OnboardingConst.ENTER_DISTRIBUTOR_MOBILE_NUMBER}
      note={<LocationDisclaimer />}
      onSend={send}
    />
  );
}
