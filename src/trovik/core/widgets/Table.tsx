// The rows of the app's tables. How wide a column is, its cells say.

import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Touch} from '../../../shared/ui/Touch';
import {Txt, type TxtProps} from '../../../shared/ui/Txt';
import {RADIUS, TARGET} from '../../../shared/ui/tokens';
import {COLORS} from '../look/colors';

/** The dark row with the columns' titles. */
export const TableHead = ({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) => (
  <View style={[styles.row, styles.head, style]}>{children}</View>
);

export const ColumnTitle = (props: TxtProps) => <Txt size={12} weight="semiBold" tone="inverse" {...props} />;

interface RowProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function TableRow({onPress, style, children}: RowProps) {
  const look = [styles.row, styles.line, style];
  return onPress ? (
    <Touch onPress={onPress} style={look}>
      {children}
    </Touch>
  ) : (
    <View style={look}>{children}</View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 4},
  head: {minHeight: 40, borderRadius: RADIUS.control, backgroundColor: COLORS.headerBackground},
  line: {minHeight: TARGET, borderBottomWidth: 1, borderColor: COLORS.grey89},
});
