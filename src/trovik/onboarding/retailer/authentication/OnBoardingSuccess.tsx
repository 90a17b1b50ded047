import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {track} from '@/shared/track';
import {Picture} from '@/trovik/assets/pictures';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {useAppState} from '@/trovik/core/state/store';
import {maskMobileNo} from '@/trovik/core/validators';
import {CompletionCard} from '@/trovik/onboarding/common/completion/CompletionCard';
import {AppButton} from '@/trovik/onboarding/common/widgets/AppButton';
import {EventConst} from '@/trovik/texts/EventConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {isCharged} from '../application';

const messageOf = (masked: string, charge: number | string | null) =>
  isCharged(charge)
    ? `Your onboarding application has been submitted successfully and is under approval process with Vantor Payments Bank. Once approved, we will share a confirmation message on the registered mobile number ${masked}. Upon first login, you are required to load Trellon balance of Rs ${charge} for auto-debiting the onboarding charges by Vantor Payments Bank. After which please Re-login, for you to enjoy the benefits of Vantor Payments Bank’s BC Agent`
    : `Retailer onboarding application has been submitted successfully. The profile is under process. Once approved, details will be shared on the registered mobile number ${masked}.`;

export function OnBoardingSuccess({navigation}: ScreenProps<'OnBoardingSuccess'>) {
  const mobileNo = useAppState('onBoardData')?.onboardingMobileNo;
  const charge = useAppState('retChargeAmount');
  useOnFirstShow(() => track(EventConst.RKYC_Success_Submit_Onboarding));
  return (
    <CompletionCard
      picture={<Picture name="tick" size={50} />}
      message={messageOf(mobileNo ? maskMobileNo(mobileNo) : 'XXXXXXXXXX', charge)}
      button={<AppButton title={OnboardingConst.OK} onPress={() => navigation.popToTop()} />}
    />
  );
}
