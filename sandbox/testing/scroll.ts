// For tests: the lists that grow page by page.
import {act, fireEvent, screen} from '@testing-library/react-native';
import {FlatList, StyleSheet} from 'react-native';
import {settle} from './user';

const list = () => screen.UNSAFE_getByType(FlatList);

/** How many rows the list holds, rendered or not. */
export const rowCount = (): number => list().props.data.length;

/** The list reports its end, as it does after a scroll but also when its height changes. */
export async function reachEnd(): Promise<void> {
  await act(async () => fireEvent(list(), 'endReached'));
  await settle();
}

/** The user drags the list while it is at its end. Android reports no drag if the whole list fits on the screen. */
export async function dragAtEnd(): Promise<void> {
  const {minHeight} = StyleSheet.flatten(list().props.contentContainerStyle) ?? {};
  if (rowCount() === 0 && minHeight !== '101%') return;
  const nativeEvent = {
    contentOffset: {y: 500},
    contentSize: {height: 1000},
    layoutMeasurement: {height: 500},
  };
  await act(async () => fireEvent(list(), 'scrollEndDrag', {nativeEvent}));
  await settle();
}
