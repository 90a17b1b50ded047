import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {allPending, type StatesAnswer} from '@/trovik/onboarding/common/steps/steps';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {getRetRekycAppState} from './dashboardRequests';
import {isFinished, type RekycStepStateMap, rekycSteps, routeToResume} from './rekycSteps';

export function useRekycDashboard() {
  const {data, loadMissing} = useStepData<StatesAnswer<RekycStepStateMap>>(
    need => need([], getRetRekycAppState),
    {renews: true},
  );
  const states = data.states ?? allPending(rekycSteps);

  const resume = useSingleRun(async () => {
    if (await loadMissing()) return;
    openRoute(routeToResume(states), {fromScreen: 'RetailerRekycShopDetail'});
  });

  return {states, isFinished: isFinished(states), resume};
}
