import {showToast} from '../../../device/toast';
import {useSingleRun} from '../../../shared/hooks/useSingleRun';
import {openRoute} from '../../core/navigation/openRoute';
import {OnboardingConst} from '../../texts/OnboardingConst';
import {useStepWork} from '../common/steps/useStepWork';
import {cancelApplication} from './stepRequests';

/** Cancels the application, and leaves for the home. */
export function useCancellation() {
  const work = useStepWork();
  return useSingleRun(async () => {
    if (!(await work(cancelApplication))) return;
    showToast(OnboardingConst.APP_CANCELLED);
    openRoute('Dashboard');
  });
}
