// The routes of a stack that a host starts. Route names repeat from stack to stack, so each stack has a `List` of its
// own: its routes, and the parameters of each.
import type {ParamListBase} from '@react-navigation/native';
import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';

/** The props of a screen; `Name` is its route. */
export type StackScreenProps<List extends ParamListBase, Name extends keyof List> = NativeStackScreenProps<
  List,
  Name
>;

export interface StackRoute<Parameters, Props> {
  /** The header's text, unless the screen sets another by `useTitle`. Without it the screen renders its own header. */
  title?: string | ((params: Parameters) => string);
  /** Going back from here closes the host's screen, even if other screens lie beneath. */
  closesHost?: boolean;
  /** Called when the route is first opened. */
  screen: () => ComponentType<Props>;
}

export type RouteTable<List extends ParamListBase> = {
  [Name in keyof List]: StackRoute<List[Name], StackScreenProps<List, Name>>;
};
