import type {ScreenProps} from '../../core/navigation/routeTypes';
import {OtpStep} from '../../onboarding/common/otp/OtpStep';
import type {SentOtp} from '../../onboarding/common/otp/useOtpLogin';
import {OnboardingConst} from '../../texts/OnboardingConst';
import {LocationDisclaimer} from './LocationDisclaimer';
import {type Login, rekycLogin, shopEditLogin} from './logins';
import {useVerifyOtp} from './useLogin';

function VerifyOtp({login, sent}: {login: Login; sent: SentOtp}) {
  const {otp, verify} = useVerifyOtp(login, sent);
  return (
    <OtpStep
      label={OnboardingConst.ENTER_RETAILER_MOBILE_NUMBER}
      mobileNo={sent.keymobile}
      otp={otp}
      verifyStops
      onVerify={verify}
      note={<LocationDisclaimer />}
    />
  );
}

export const RekycVerifyOtp = ({route}: ScreenProps<'RetailerRekycVerifyOtp'>) => (
  <VerifyOtp login={rekycLogin} sent={route.params} />
);

export const ShopEditVerifyOtp = ({route}: ScreenProps<'ShopEditVerifyOtp'>) => (
  <VerifyOtp login={shopEditLogin} sent={route.params} />
);
