// The rows of the app's tables. The cells set the widths of the columns.

import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {asText} from '@/shared/asSent';
import {Touch} from '@/shared/ui/Touch';
import {Txt, type TxtProps} from '@/shared/ui/Txt';
import {RADIUS, TARGET} from '@/shared/ui/tokens';
import {COLORS} from '../look/colors';

/** The dark row with the columns' titles. */
export const TableHead = ({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) => (
  <View style={[styles.row, styles.head, style]}>{children}</View>
);

export const ColumnTitle = (props: TxtProps) => <Txt size={12} weight="semiBold" tone="inverse" {...props} />;

/** A row in words, such as "MTD 90k, LMTD 1.2L". Empty cells are left out, and a cell may have no title. */
export const cellsInWords = (cells: (readonly [title: string, value: unknown])[]) =>
  cells
    .filter(([, value]) => asText(value) !== '')
    .map(([title, value]) => `${title} ${asText(value)}`.trim())
    .join(', ');

interface RowProps {
  /** What a screen reader says for the whole row. `cellsInWords` makes it. */
  label?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function TableRow({label, onPress, style, children}: RowProps) {
  const look = [styles.row, styles.line, style];
  return onPress ? (
    <Touch accessibilityLabel={label} onPress={onPress} style={look}>
      {children}
    </Touch>
  ) : (
    <View accessible={!!label} accessibilityLabel={label} style={look}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8, paddingVertical: 4},
  head: {minHeight: 40, borderRadius: RADIUS.control, backgroundColor: COLORS.headerBackground},
  line: {minHeight: TARGET, borderBottomWidth: 1, borderColor: COLORS.grey89},
});
