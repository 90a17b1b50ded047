import {showToast} from '@/device/toast';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {cancelApplication} from './stepRequests';

/** Cancels the application, and opens the home. */
export function useCancellation() {
  const work = useStepWork();
  return useSingleRun(async () => {
    if (!(await work(cancelApplication))) return;
    showToast(OnboardingConst.APP_CANCELLED);
    openRoute('Dashboard');
  });
}
