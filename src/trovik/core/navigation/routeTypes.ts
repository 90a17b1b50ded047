// The types of routes. Each feature declares its routes in its own `routes.ts`, so that this file imports no feature.
import type {NativeStackNavigationProp} from '@react-navigation/native-stack';
import type {ReactNode} from 'react';
import type {UserProfile} from '../state/areas/session';

/** The parameters of each route; `undefined` if it has none, or if they are optional. */
export interface RouteParameters {
  /** The tabs, as the first screen of the stack whose other screens cover them. */
  appTabs: {screen: string; params?: object} | undefined;
}

export type RouteName = keyof RouteParameters;
type RouteList = {[Name in RouteName]: RouteParameters[Name]};

/** The routes that can be opened with these parameters: for a table or a shared function that is given a route. */
export type RouteTaking<Parameters> = {
  [Name in RouteName]: [Parameters] extends [RouteParameters[Name]] ? Name : never;
}[RouteName];

/** The arguments of a function that opens a route. */
export type Destination<Name extends RouteName> = undefined extends RouteParameters[Name]
  ? [name: Name, params?: RouteParameters[Name]]
  : [name: Name, params: RouteParameters[Name]];

/**
 * For steps whose only parameter is where the user comes from. A `declare module` of this file needs no import for it.
 */
export type FromScreen = {fromScreen?: string} | undefined;

/** The props of a screen; `Name` is its route. */
export interface ScreenProps<Name extends RouteName = RouteName> {
  route: {name: Name; params: RouteParameters[Name]};
  navigation: NativeStackNavigationProp<RouteList>;
}

export interface Route<Props = never> {
  header: 'feature' | 'large' | 'scanner' | 'titleOnly' | 'kpi' | 'menu' | 'none';
  /**
   * The header's text. A function can word it differently for some users, and reads a table of texts only when the
   * header is rendered: the start stays short.
   */
  title?: string | ((user: UserProfile | null) => string);
  /** Hides the tab bar: while this screen is in front, or as long as it is open, even beneath other screens. */
  hidesTabs?: 'whileShown' | 'whileOpen';
  /** A function, because an import is loaded when it is first used: the screen costs nothing until it is opened. */
  screen: () => (props: Props) => ReactNode;
}

/** Rows of the route table. A screen that expects other parameters than its route has doesn't compile. */
export type Routes = {[Name in RouteName]?: Route<ScreenProps<Name>>};
