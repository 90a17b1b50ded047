// A long table of numbered names, each with a button that opens it.

import type {ReactElement} from 'react';
import {FlatList, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Badge} from '@/shared/ui/Badge';
import {Column} from '@/shared/ui/layout';
import {useScaleFont} from '@/shared/ui/scaling';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '../look/colors';
import {NothingToShow} from './NothingToShow';
import {ColumnTitle, TableHead, TableRow} from './Table';

interface Props<Entry> {
  titles: readonly [number: string, name: string, button: string];
  entries: readonly Entry[];
  /** Returns a `NumberedRow`. */
  renderRow: (entry: Entry, number: number) => ReactElement;
}

const TWO_LINES_OF_TEXT = 40;
const PADDING = 20;

/** All rows have the same height, so that the list knows the place of each, and mounts only the visible ones. */
function useSizes() {
  const scaleFont = useScaleFont();
  return {row: {height: scaleFont(TWO_LINES_OF_TEXT) + PADDING}, number: {width: scaleFont(48)}};
}

export function NumberedTable<Entry>({titles: [number, name, button], entries, renderRow}: Props<Entry>) {
  const sizes = useSizes();
  const length = sizes.row.height;
  return (
    <Column fill gap={0} style={styles.table}>
      <TableHead>
        <ColumnTitle style={sizes.number}>{number}</ColumnTitle>
        <ColumnTitle fill>{name}</ColumnTitle>
        <ColumnTitle>{button}</ColumnTitle>
      </TableHead>
      <FlatList
        data={entries}
        // One mobile number may be listed twice, as a retailer's and a merchant's.
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({length, offset: length * index, index})}
        windowSize={5}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        persistentScrollbar
        contentContainerStyle={styles.rows}
        ListEmptyComponent={NothingToShow}
        renderItem={({item, index}) => renderRow(item, index + 1)}
      />
    </Column>
  );
}

interface RowProps {
  number: number;
  badgeStyle?: StyleProp<TextStyle>;
  name?: string;
  /** The button's name, for screen readers. */
  label: string;
  /** What the badge's colour means, for screen readers. */
  hint?: string;
  onPress: () => void;
}

export function NumberedRow({number, badgeStyle, name, label, hint, onPress}: RowProps) {
  const sizes = useSizes();
  return (
    <TableRow style={sizes.row}>
      <View style={sizes.number}>
        <Badge text={number} style={badgeStyle} />
      </View>
      <Txt numberOfLines={2} fill>
        {name}
      </Txt>
      <IconButton label={label} accessibilityHint={hint} onPress={onPress}>
        <Picture name="downArrow" color={COLORS.color_075EE8} />
      </IconButton>
    </TableRow>
  );
}

const styles = StyleSheet.create({
  rows: {flexGrow: 1},
  // Cuts off the head if the keyboard leaves too little room for it.
  table: {overflow: 'hidden'},
});
