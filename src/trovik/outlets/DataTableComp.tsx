import {memo} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {Badge} from '../../shared/ui/Badge';
import {Column} from '../../shared/ui/layout';
import {scaleFont} from '../../shared/ui/scaling';
import {IconButton} from '../../shared/ui/Touch';
import {Txt} from '../../shared/ui/Txt';
import {Picture} from '../assets/pictures';
import {COLORS} from '../core/look/colors';
import type {OutletRow} from '../core/state/areas/outlets';
import {ColumnTitle, TableHead, TableRow} from '../core/widgets/Table';

interface Props {
  dataArray: OutletRow[];
  click: (row: OutletRow) => void;
}

/** Every row is as high as the next, so that the list knows where each stands and mounts only what is seen. */
const ROW = scaleFont(40) + 20;

/** Numbered outlets, each with a button that opens it. */
export const DataTableComp = memo(({dataArray, click}: Props) => (
  <Column fill gap={0} style={styles.table}>
    <TableHead>
      <ColumnTitle style={styles.number}>S.No.</ColumnTitle>
      <ColumnTitle fill>Name</ColumnTitle>
      <ColumnTitle>View More</ColumnTitle>
    </TableHead>
    <FlatList
      data={dataArray}
      // An outlet that is a retailer and a merchant is listed twice, with one number.
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => ({length: ROW, offset: ROW * index, index})}
      windowSize={5}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      persistentScrollbar
      renderItem={({item, index}) => <Row row={item} number={index + 1} click={click} />}
    />
  </Column>
));

export const Row = memo(({row, number, click}: {row: OutletRow; number: number; click: Props['click']}) => (
  <TableRow style={styles.row}>
    <View style={styles.number}>
      <Badge text={number} />
    </View>
    <Txt numberOfLines={2} fill>
      {row.name}
    </Txt>
    <IconButton label={row.name ? `View more of ${row.name}` : 'View more'} onPress={() => click(row)}>
      <Picture name="downArrow" color={COLORS.color_075EE8} />
    </IconButton>
  </TableRow>
));

const styles = StyleSheet.create({
  // The keyboard may leave less room than the head needs.
  table: {overflow: 'hidden'},
  row: {height: ROW},
  number: {width: scaleFont(48)},
});
