import {createNavigationContainerRef, type ParamListBase} from '@react-navigation/native';
import type {Destination, RouteName} from './routeTypes';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/**
 * Opens a route by name from anywhere: in the stack that is shown if it has the route, otherwise where the route table
 * has it. If the route is already open there, the app goes back to it, with the new parameters.
 */
export function openRoute<Name extends RouteName>(...[name, params]: Destination<Name>): void {
  if (navigationRef.isReady()) navigationRef.navigate(name as string, params, {pop: true});
}

/** Opens a route in the home's tab, on top of the home, even if another tab that has the route is shown. */
export function openAtHome<Name extends RouteName>(...[screen, params]: Destination<Name>): void {
  openRoute('appTabs', {screen: 'Home', params: {screen, params, pop: true, initial: false}});
}
