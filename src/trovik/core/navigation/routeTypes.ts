// What a route is. Each feature declares its own in its `routes.ts`, so that nothing here imports a feature.
import type {NativeStackNavigationProp} from '@react-navigation/native-stack';
import type {ReactNode} from 'react';
import type {UserProfile} from '../state/areas/session';

/** What each route is opened with; `undefined` where it takes nothing, or can do without. */
export interface RouteParameters {
  /** The tabs, as the first screen of the stack that lies over them. */
  appTabs: {screen: string; params?: object} | undefined;
}

export type RouteName = keyof RouteParameters;
type RouteList = {[Name in RouteName]: RouteParameters[Name]};

/** The routes that can be opened with these parameters: for a table or an engine that is told where to go. */
export type RouteTaking<Parameters> = {
  [Name in RouteName]: [Parameters] extends [RouteParameters[Name]] ? Name : never;
}[RouteName];

/** The arguments of whatever opens a route. */
export type Destination<Name extends RouteName> = undefined extends RouteParameters[Name]
  ? [name: Name, params?: RouteParameters[Name]]
  : [name: Name, params: RouteParameters[Name]];

/** For steps that are told only where the user comes from. A `declare module` of this file sees it without import. */
export type FromScreen = {fromScreen?: string} | undefined;

/** What a screen is given; `Name` is its route. */
export interface ScreenProps<Name extends RouteName = RouteName> {
  route: {name: Name; params: RouteParameters[Name]};
  navigation: NativeStackNavigationProp<RouteList>;
}

export interface Route<Props = never> {
  header: 'feature' | 'large' | 'scanner' | 'titleOnly' | 'kpi' | 'menu' | 'none';
  /** What the header says; some users know a thing by another name. */
  title?: string | ((user: UserProfile | null) => string);
  /** The screen needs the room of the tab bar: while it is shown, or also while others stand over it. */
  hidesTabs?: 'whileShown' | 'whileOpen';
  /** The bundler loads an import when it is first used, so a screen costs nothing until it is opened. */
  screen: () => (props: Props) => ReactNode;
}

/** Rows of the route table. Each screen must be content with what its route is opened with. */
export type Routes = {[Name in RouteName]?: Route<ScreenProps<Name>>};
