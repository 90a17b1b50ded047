/*
 * Draws members as numbered rows under a header that stays in place while the rows scroll. The
 * same table serves a page of the team and a search result, which differ just in the column that
 * `detail` picks. Header and rows are laid out separately and line up because both use the same
 * column styles.
 */
import {FlatList, StyleSheet, View} from 'react-native';
import {Badge} from '@/shared/ui/Badge';
import {IconButton} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {KpiTeamMember} from '@/trovik/core/state/areas/team';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {ColumnTitle, TableHead, TableRow} from '@/trovik/core/widgets/Table';

interface Props {
  /**
   * The number in front of a name is the position in this array plus 1, so it starts again at 1 on
   * each page.
   */
  members: KpiTeamMember[];
  /** The column beside the names. */
  detail: {title: string; field: 'userType' | 'circleName'};
  onOpen: (member: KpiTeamMember) => void;
}

/** In larger text, names and "Merchant_BDE" would be broken. */
const limit = {maxFontSizeMultiplier: 1.1};

/**
 * Rows are keyed by position. Another list would therefore reuse the rows and the scroll position,
 * unless the caller gives the table a new key.
 */
export const TeamDataTable = ({members, detail, onOpen}: Props) => (
  <View style={styles.table}>
    <TableHead>
      <ColumnTitle {...limit} style={styles.number}>
        S.No
      </ColumnTitle>
      <ColumnTitle {...limit} style={styles.name}>
        Name
      </ColumnTitle>
      <ColumnTitle {...limit} style={styles.detail}>
        {detail.title}
      </ColumnTitle>
      <ColumnTitle {...limit} align="center" style={styles.more}>
        View More
      </ColumnTitle>
    </TableHead>
    <FlatList
      data={members}
      keyExtractor={(_, position) => String(position)}
      persistentScrollbar
      // Without this, the first tap would only close the keyboard of the search field.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.rows}
      ListEmptyComponent={NothingToShow}
      renderItem={({item, index}) => (
        <TableRow>
          <View style={styles.number}>
            <Badge text={index + 1} />
          </View>
          <Txt {...limit} style={styles.name}>
            {item.userName}
          </Txt>
          <Txt {...limit} size={12} style={styles.detail}>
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

/**
 * The two flexible columns divide what the fixed ones leave: of 278 free points, the name gets
 * about 145 and the detail about 133.
 */
const styles = StyleSheet.create({
  rows: {flexGrow: 1},
  table: {flex: 1},
  number: {width: 34},
  name: {flex: 52, minWidth: 0},
  detail: {flex: 48, minWidth: 0},
  more: {width: 48},
});
