import type {ComponentProps, ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {ScreenTitle} from '@/shared/ui/ScreenTitle';
import {TARGET} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';

interface Props {
  left?: ReactNode;
  /** The middle. */
  children: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The layout of every header. Both sides have the same least width, which keeps the title in the middle. */
export const Bar = ({left, children, right, style}: Props) => (
  <View style={[styles.bar, style]}>
    <View style={styles.side}>{left}</View>
    <View style={styles.middle}>{children}</View>
    <View style={[styles.side, styles.end]}>{right}</View>
  </View>
);

export const Title = ({style, ...props}: ComponentProps<typeof ScreenTitle>) => (
  <ScreenTitle
    size={20}
    color={COLORS.black}
    align="center"
    numberOfLines={2}
    {...props}
    style={[styles.title, style]}
  />
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 60,
    paddingVertical: 4,
    backgroundColor: COLORS.white,
  },
  side: {minWidth: TARGET, alignItems: 'flex-start'},
  end: {alignItems: 'flex-end'},
  // The title's lines are so low that two of them fit into the bar.
  title: {lineHeight: 26},
  middle: {flex: 1, alignItems: 'center'},
});
