import type {Ref} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {useSkin} from './skin';

interface Props extends ViewProps {
  gap?: number;
  /** Aligns the children across the direction in which they follow each other. */
  align?: 'flex-start' | 'center' | 'flex-end' | 'stretch';
  justify?: 'center' | 'flex-end' | 'space-between';
  /** Takes the room that is left. */
  fill?: boolean;
  /** Has a screen reader say what appears or changes in it. */
  live?: boolean;
  ref?: Ref<View>;
}

/** Android has no view for a collapsable group. From Android 13 on, a text's own live region may stay silent. */
const liveRegion = {accessibilityLiveRegion: 'polite', collapsable: false} as const;

export const Column = ({gap = 8, align, justify, fill, live, style, ...view}: Props) => (
  <View
    {...(live && liveRegion)}
    {...view}
    style={[{gap, alignItems: align, justifyContent: justify}, fill && styles.fill, style]}
  />
);

export const Row = ({
  gap = 8,
  align = 'center',
  justify,
  fill,
  live,
  wrap,
  style,
  ...view
}: Props & {wrap?: boolean}) => (
  <View
    {...(live && liveRegion)}
    {...view}
    style={[
      styles.row,
      {gap, alignItems: align, justifyContent: justify},
      fill && styles.fill,
      wrap && styles.wrap,
      style,
    ]}
  />
);

export function Divider({style}: Pick<ViewProps, 'style'>) {
  const {colors} = useSkin();
  return <View style={[styles.divider, {backgroundColor: colors.line}, style]} />;
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  row: {flexDirection: 'row'},
  wrap: {flexWrap: 'wrap'},
  divider: {height: 1},
});
