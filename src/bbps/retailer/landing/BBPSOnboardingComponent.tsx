import {useEffect} from 'react';
import {Screen} from '../../../shared/ui/Screen';
import type {RetailerScreenProps} from '../routeTypes';

/** Until the agent's rights are checked here, every agent goes on to the categories. */
export function BBPSOnboardingComponent({navigation}: RetailerScreenProps<'BBPSOnboardingComponent'>) {
  useEffect(() => {
    // A navigator that is still mounting would drop the step.
    const mounted = setTimeout(() => navigation.replace('VTMUtilityComponent'), 100);
    return () => clearTimeout(mounted);
  }, [navigation]);
  return <Screen />;
}
