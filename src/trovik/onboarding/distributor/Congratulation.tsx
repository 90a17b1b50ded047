import {useAppState} from '@/trovik/core/state/store';
import {CompletionStep} from '@/trovik/onboarding/common/completion/CompletionStep';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {isRekyc} from './application';

export function Congratulation() {
  const application = useAppState('distonBoardData');
  return (
    <CompletionStep
      message={isRekyc(application) ? text.CONGRATULATIONS : text.CONGRATULATIONS_ONB}
      customerId={application?.customerId}
      appId={application?.appId}
      fromScreen="Congratulations"
    />
  );
}
