/*
 * Asks for the retailer's mobile number and has an OTP sent to it, for a re-KYC or a shop edit.
 * The `Login` decides both the type of the request and the route that `useFirstOtp` opens once the
 * OTP is sent.
 */
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch} from '@/trovik/core/state/store';
import {MobileStep} from '@/trovik/onboarding/common/otp/MobileStep';
import {useFirstOtp} from '@/trovik/onboarding/common/otp/useOtpLogin';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {LocationDisclaimer} from './LocationDisclaimer';
import {type Login, rekycLogin, shopEditLogin} from './logins';
import {sendOTP} from './otpRequests';

function SendOtp({login}: {login: Login}) {
  const send = useFirstOtp(
    mobileNo => sendOTP(login, mobileNo),
    sent => openRoute(login.verifyRoute, sent),
  );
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
  // A shop edit starts with empty shop details, not with those of the last retailer. A re-KYC
  // leaves the stored ones as they are.
  useOnFirstShow(() => dispatch.saveShopDetailsData({}));
  return <SendOtp login={shopEditLogin} />;
}
