import {MobileStep} from '@/trovik/onboarding/common/otp/MobileStep';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {useSendOtp} from './useSendOtp';

export function SendOtp() {
  const send = useSendOtp();
  return (
    <MobileStep
      label={OnboardingConst.ENTER_RETAILER_MOBILE_NUMBER}
      autoFocus
      emptiesWhenSent
      onSend={send}
    />
  );
}
