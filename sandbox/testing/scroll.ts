// For tests: the lists that grow page by page.
import {act, fireEvent, screen} from '@testing-library/react-native';
import {FlatList, ScrollView, StyleSheet, VirtualizedList} from 'react-native';
import {settle} from './user';

const list = () => screen.UNSAFE_getByType(FlatList);

/** How many rows the list holds, rendered or not. */
export const rowCount = (): number => list().props.data.length;

/** The phone tells the list its height and that of its content. React Native's own code then reports its end, or not. */
export async function layOut(height: number, content: number): Promise<void> {
  const frame = screen.UNSAFE_getByType(VirtualizedList).findByType(ScrollView);
  await act(async () => {
    fireEvent(frame, 'layout', {nativeEvent: {layout: {height}}});
    fireEvent(frame, 'contentSizeChange', 400, content);
  });
  await settle();
}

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
