import {useState} from 'react';
import {useOnEveryShow} from '../../../shared/hooks/useOnShow';
import {useTimeInFront} from '../../../shared/hooks/useTimeInFront';
import {openRoute} from '../../core/navigation/openRoute';
import {underLoader} from '../../core/overlays/underLoader';
import {getRetRekycAppState} from './dashboardRequests';
import {AppStates, isFinished, type RekycStepStateMap, rekycSteps, routeToResume} from './rekycSteps';

const allToDo: RekycStepStateMap = Object.fromEntries(rekycSteps.map(({key}) => [key, AppStates.PENDING]));

export function useRekycDashboard() {
  const inFront = useTimeInFront();
  const [states, setStates] = useState(allToDo);

  useOnEveryShow(async () => {
    const fresh = await underLoader(() => getRetRekycAppState(inFront()));
    if (fresh) setStates(fresh);
  });

  const resume = () => openRoute(routeToResume(states), {fromScreen: 'RetailerRekycShopDetail'});

  return {states, isFinished: isFinished(states), resume};
}
