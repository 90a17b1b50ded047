import {OnboardingConst} from '../../../texts/OnboardingConst';
import {MobileStep} from '../../common/otp/MobileStep';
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
