import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {cancelOnboarding} from './dashboardRequests';

/** Cancels the application, and opens the first screen of the flow. */
export function useCancellation() {
  const work = useStepWork();
  return useSingleRun(async () => {
    if (await work(cancelOnboarding)) openRoute('sendotp', {fromScreen: 'RetailerOnboardingDashboard'});
  });
}
