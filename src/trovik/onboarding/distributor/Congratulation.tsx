import {useAppState} from '../../core/state/store';
import {OnboardingConst as text} from '../../texts/OnboardingConst';
import {CompletionStep} from '../common/completion/CompletionStep';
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
