import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {dispatch} from '@/trovik/core/state/store';
import {MobileStep} from '@/trovik/onboarding/common/otp/MobileStep';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {LocationDisclaimer} from './LocationDisclaimer';
import {type Login, rekycLogin, shopEditLogin} from './logins';
import {useSendOtp} from './useOtpSteps';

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
