import {createNavigationContainerRef, type ParamListBase} from '@react-navigation/native';
import type {Destination, RouteName} from './routeTypes';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * Opens a route by name from anywhere: in the stack that is shown if it has the route, else where the route
 * table says. An instance that is already open there is gone back to, with the new parameters.
 */
export function openRoute<Name extends RouteName>(...[name, params]: Destination<Name>): void {
  if (navigationRef.isReady()) navigationRef.navigate(name as string, params, {pop: true});
}

/** Opens a route of the home's tab there, over the home itself, though other tabs may have it too. */
export function openAtHome<Name extends RouteName>(...[screen, params]: Destination<Name>): void {
  openRoute('appTabs', {screen: 'Home', params: {screen, params, pop: true, initial: false}});
}
