import {useOnFirstShow} from '../../../../shared/hooks/useOnShow';
import {track} from '../../../../shared/track';
import {Picture} from '../../../assets/pictures';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {useAppState} from '../../../core/state/store';
import {maskMobileNo} from '../../../core/validators';
import {EventConst} from '../../../texts/EventConst';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {CompletionCard} from '../../common/completion/CompletionCard';
import {AppButton} from '../../common/widgets/AppButton';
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
