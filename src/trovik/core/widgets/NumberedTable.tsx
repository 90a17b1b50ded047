// A long table of numbered names, each with a button that opens it.

import type {ReactElement} from 'react';
import {FlatList, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Badge} from '../../../shared/ui/Badge';
import {Column} from '../../../shared/ui/layout';
import {scaleFont} from '../../../shared/ui/scaling';
import {IconButton} from '../../../shared/ui/Touch';
import {Txt} from '../../../shared/ui/Txt';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../look/colors';
import {NothingToShow} from './NothingToShow';
import {ColumnTitle, TableHead, TableRow} from './Table';

interface Props<Entry> {
  titles: readonly [number: string, name: string, button: string];
  entries: readonly Entry[];
  /** Gives a `NumberedRow`. */
  renderRow: (entry: Entry, number: number) => ReactElement;
}

/** Every row is as high as the next, so that the list knows where each stands and mounts only what is seen. */
const ROW = scaleFont(40) + 20;

export const NumberedTable = <Entry,>({titles: [number, name, button], entries, renderRow}: Props<Entry>) => (
  <Column fill gap={0} style={styles.table}>
    <TableHead>
      <ColumnTitle style={styles.number}>{number}</ColumnTitle>
      <ColumnTitle fill>{name}</ColumnTitle>
      <ColumnTitle>{button}</ColumnTitle>
    </TableHead>
    <FlatList
      data={entries}
      // One mobile number may be listed twice, as a retailer's and a merchant's.
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({length: ROW, offset: ROW * index, index})}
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

interface RowProps {
  number: number;
  badgeStyle?: StyleProp<TextStyle>;
  name?: string;
  /** What a screen reader calls the button, and what it says for the badge's colour. */
  label: string;
  hint?: string;
  onPress: () => void;
}

export const NumberedRow = ({number, badgeStyle, name, label, hint, onPress}: RowProps) => (
  <TableRow style={styles.row}>
    <View style={styles.number}>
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

const styles = StyleSheet.create({
  rows: {flexGrow: 1},
  // The keyboard may leave less room than the head needs.
  table: {overflow: 'hidden'},
  row: {height: ROW},
  number: {width: scaleFont(48)},
});
