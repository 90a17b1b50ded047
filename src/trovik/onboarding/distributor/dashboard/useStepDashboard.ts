import {showAlert} from '@/device/alert';
import {showToast} from '@/device/toast';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {StepStateMap} from '@/trovik/core/state/areas/distributor';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {AppStates, allPending} from '@/trovik/onboarding/common/steps/steps';
import {useFreshData} from '@/trovik/onboarding/common/steps/useFreshData';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {isRekyc} from '../application';
import {getIncompleteScreenRoute} from '../stepRouting';
import {useCancellation} from '../useCancellation';
import {getAppState} from './dashboardRequests';
import {dashboardSteps} from './dashboardSteps';

/** The steps get this name from the dashboard of a re-KYC too. */
export const FROM_DASHBOARD = 'distributorOnb';

export function useStepDashboard() {
  const steps = dashboardSteps(isRekyc(useAppState('distonBoardData')));
  const states: StepStateMap = useAppState('distAppStates') ?? allPending(steps);
  const hasStarted = states.poi === AppStates.COMPLETED_LOCKED;
  const cancel = useCancellation();

  const {loadMissing} = useFreshData(async stay => {
    const answer = await getAppState(stay);
    if (answer?.states) dispatch.saveDistributorAppStates(answer.states);
    return answer;
  });

  const resume = useSingleRun(async () => {
    if (await loadMissing()) return;
    const route = hasStarted ? getIncompleteScreenRoute('poi', states) : 'POIDetails';
    if (route) openRoute(route, {fromScreen: FROM_DASHBOARD});
    else showToast(text.SEEMS_ALL_STATES_ARE_LOCKED);
  });

  const askToCancel = useSingleRun(async () => {
    if ((await showAlert(text.ARE_YOU_SURE_TO_CANCEL_THE_APP, [text.NO, text.YES])) === text.YES)
      await cancel();
  });

  const isFinished = steps.every(({key}) => states[key] === AppStates.COMPLETED_LOCKED);
  return {steps, states, hasStarted, isFinished, resume, askToCancel};
}
