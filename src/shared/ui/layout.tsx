import {StyleSheet, View, type ViewProps} from 'react-native';
import {useSkin} from './skin';

interface Props extends ViewProps {
  gap?: number;
  /** Aligns the children across the direction in which they follow each other. */
  align?: 'flex-start' | 'center' | 'flex-end' | 'stretch';
  justify?: 'center' | 'flex-end' | 'space-between';
  /** Takes the room that is left. */
  fill?: boolean;
}

export const Column = ({gap = 8, align, justify, fill, style, ...view}: Props) => (
  <View {...view} style={[{gap, alignItems: align, justifyContent: justify}, fill && styles.fill, style]} />
);

export const Row = ({
  gap = 8,
  align = 'center',
  justify,
  fill,
  wrap,
  style,
  ...view
}: Props & {wrap?: boolean}) => (
  <View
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
