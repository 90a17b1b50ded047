import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {Picture} from '@/trovik/assets/pictures';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {CompletionCard} from '@/trovik/onboarding/common/completion/CompletionCard';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {useProceed} from '../useProceed';
import {redirectToForgetMpin} from './forgetMpin';

export function FseOnboardingSuccess({navigation}: ScreenProps) {
  useOnFirstShow(redirectToForgetMpin);
  const proceed = useProceed();
  const leave = useSingleRun(() => proceed(() => navigation.popToTop()));
  return (
    <CompletionCard
      picture={<Picture name="tick" size={88} />}
      message={CommonConst.FSE_ONBOARDING_SUCCESS}
      button={<MyButtonPaper title="OK" onPress={leave} />}
    />
  );
}
