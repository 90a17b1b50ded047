// The routes of a stack that a host starts. Names repeat from stack to stack, so each has a `List` of its own: what
// each of its routes is opened with.
import type {ParamListBase} from '@react-navigation/native';
import type {NativeStackScreenProps} from '@react-navigation/native-stack';
import type {ComponentType} from 'react';

/** What a screen is given; `Name` is its route. */
export type StackScreenProps<List extends ParamListBase, Name extends keyof List> = NativeStackScreenProps<
  List,
  Name
>;

export interface StackRoute<Parameters, Props> {
  /** What the header says, unless the screen sets a `title` option. Without one the screen draws its own header. */
  title?: string | ((params: Parameters) => string);
  /** Going back from here closes the host's screen, whatever lies beneath. */
  closesHost?: boolean;
  /** Loaded when it is first opened. */
  screen: () => ComponentType<Props>;
}

export type RouteTable<List extends ParamListBase> = {
  [Name in keyof List]: StackRoute<List[Name], StackScreenProps<List, Name>>;
};
