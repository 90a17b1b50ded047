import {createNavigationContainerRef, type ParamListBase} from '@react-navigation/native';
import type {ParametersOf} from './routeParameters';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * Opens a route by name from anywhere: in the stack that is shown if it has the route, else where the route
 * table says. An instance that is already open there is gone back to, with the new parameters.
 */
export function openRoute<Name extends string>(
  name: Name,
  ...[params]: undefined extends ParametersOf<Name> ? [ParametersOf<Name>?] : [ParametersOf<Name>]
): void {
  if (navigationRef.isReady()) navigationRef.navigate(name as string, params, {pop: true});
}

/** Opens a route of the home's tab there, over the home itself, though other tabs may have it too. */
export function openAtHome(screen: string, params?: object): void {
  if (!navigationRef.isReady()) return;
  const home = {screen: 'Home', params: {screen, params, pop: true, initial: false}};
  navigationRef.navigate('appTabs', home, {pop: true});
}
