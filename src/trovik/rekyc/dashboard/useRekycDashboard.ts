import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {allPending, type StatesAnswer} from '@/trovik/onboarding/common/steps/steps';
import {useFreshData} from '@/trovik/onboarding/common/steps/useFreshData';
import {getRetRekycAppState} from './dashboardRequests';
import {isFinished, type RekycStepStateMap, rekycSteps, routeToResume} from './rekycSteps';

export function useRekycDashboard() {
  const {data, loadMissing} = useFreshData<StatesAnswer<RekycStepStateMap>>(getRetRekycAppState);
  const states = data.states ?? allPending(rekycSteps);

  const resume = useSingleRun(async () => {
    if (await loadMissing()) return;
    openRoute(routeToResume(states), {fromScreen: 'RetailerRekycShopDetail'});
  });

  return {states, isFinished: isFinished(states), resume};
}
