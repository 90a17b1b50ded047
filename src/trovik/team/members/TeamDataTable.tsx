import {FlatList, StyleSheet, View} from 'react-native';
import {Badge} from '../../../shared/ui/Badge';
import {scaleFont} from '../../../shared/ui/scaling';
import {IconButton} from '../../../shared/ui/Touch';
import {Txt} from '../../../shared/ui/Txt';
import {Picture} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import type {KpiTeamMember} from '../../core/state/areas/team';
import {NothingToShow} from '../../core/widgets/NothingToShow';
import {ColumnTitle, TableHead, TableRow} from '../../core/widgets/Table';

interface Props {
  members: KpiTeamMember[];
  /** The column beside the names. */
  detail: {title: string; field: 'userType' | 'circleName'};
  onOpen: (member: KpiTeamMember) => void;
}

export const TeamDataTable = ({members, detail, onOpen}: Props) => (
  <View style={styles.table}>
    <TableHead>
      <ColumnTitle style={styles.number}>S.No</ColumnTitle>
      <ColumnTitle style={styles.name}>Name</ColumnTitle>
      <ColumnTitle style={styles.detail}>{detail.title}</ColumnTitle>
      <ColumnTitle align="center" style={styles.more}>
        View More
      </ColumnTitle>
    </TableHead>
    <FlatList
      data={members}
      keyExtractor={(_, position) => String(position)}
      persistentScrollbar
      // The search's field keeps the focus.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.rows}
      ListEmptyComponent={NothingToShow}
      renderItem={({item, index}) => (
        <TableRow>
          <View style={styles.number}>
            <Badge text={index + 1} />
          </View>
          <Txt style={styles.name}>{item.userName}</Txt>
          <Txt size={12} style={styles.detail}>
            {item[detail.field]}
          </Txt>
          <IconButton
            label={`View more of ${item.userName ?? item.userNo}`}
            onPress={() => onOpen(item)}
            style={styles.more}
          >
            <Picture name="arrowRight" color={COLORS.color_075EE8} />
          </IconButton>
        </TableRow>
      )}
    />
  </View>
);

const styles = StyleSheet.create({
  rows: {flexGrow: 1},
  table: {flex: 1},
  number: {width: scaleFont(32)},
  // At large text the names need the room more.
  name: {flex: scaleFont(52), minWidth: 0},
  detail: {flex: 40, minWidth: 0},
  more: {width: 48},
});
