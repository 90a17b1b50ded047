import {OnboardingConst} from '../../../texts/OnboardingConst';
import {MobileStep} from '../../common/otp/MobileStep';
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
