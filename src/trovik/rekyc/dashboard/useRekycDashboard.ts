import {useState} from 'react';
import {useOnEveryShow} from '@/shared/hooks/useOnShow';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {allPending} from '@/trovik/onboarding/common/steps/steps';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {getRetRekycAppState} from './dashboardRequests';
import {isFinished, rekycSteps, routeToResume} from './rekycSteps';

export function useRekycDashboard() {
  const work = useStepWork();
  const [states, setStates] = useState(() => allPending(rekycSteps));

  useOnEveryShow(async () => {
    const fresh = await work(getRetRekycAppState);
    if (fresh) setStates(fresh);
  });

  const resume = () => openRoute(routeToResume(states), {fromScreen: 'RetailerRekycShopDetail'});

  return {states, isFinished: isFinished(states), resume};
}
