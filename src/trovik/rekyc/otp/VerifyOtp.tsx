/*
 * Shows the OTP step for the number to which the OTP was sent, and passes the entered code to
 * `useVerifyOtp`. The two exported screens differ only in their `Login`. Their route parameters
 * are the `SentOtp` from the sending screen, so neither can be opened before an OTP has been sent.
 */
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {OtpStep} from '@/trovik/onboarding/common/otp/OtpStep';
import type {SentOtp} from '@/trovik/onboarding/common/otp/useOtpLogin';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {LocationDisclaimer} from './LocationDisclaimer';
import {type Login, rekycLogin, shopEditLogin} from './logins';
import {useVerifyOtp} from './useVerifyOtp';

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
