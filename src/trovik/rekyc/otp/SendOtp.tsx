import {useOnFirstShow} from '../../../shared/hooks/useOnShow';
import {dispatch} from '../../core/state/store';
import {MobileStep} from '../../onboarding/common/otp/MobileStep';
import {OnboardingConst} from '../../texts/OnboardingConst';
import {LocationDisclaimer} from './LocationDisclaimer';
import {type Login, rekycLogin, shopEditLogin} from './logins';
import {useSendOtp} from './useLogin';

function SendOtp({login}: {login: Login}) {
  const send = useSendOtp(login);
  return (
    <MobileStep
      label={OnboardingConst.ENTER_RETAILER_REKYC_MOBILE_NUMBER}
      note={<LocationDisclaimer />}
      onSend={send}
    />
  );
}

export const RekycSendOtp = () => <SendOtp login={rekycLogin} />;

export function ShopEditSendOtp() {
  useOnFirstShow(() => dispatch.saveShopDetailsData({}));
  return <SendOtp login={shopEditLogin} />;
}
