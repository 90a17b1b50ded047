/*
 * Draws the agent's activities as a timeline, below a header with the chosen range and the user's
 * name and number. useMyActivity holds the choice, the entries and whether the filter sheet is
 * open; toDays turns the entries into the sections of the list. Reaching the end of the list calls
 * loadMore, and the sheet reports selections, Done and closing back to the same hook.
 */
import {format} from 'date-fns/format';
import {SectionList, StyleSheet, View} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {Link} from '@/shared/ui/Link';
import {Column, Row} from '@/shared/ui/layout';
import {Screen} from '@/shared/ui/Screen';
import {Heading, Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import {useAppState} from '@/trovik/core/state/store';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {ActivityCard} from './ActivityCard';
import {MyActivityFilterModal} from './MyActivityFilterModal';
import {toDays} from './toDays';
import {useMyActivity} from './useMyActivity';

/**
 * Gives dates such as '17 Jan 2026'.
 */
const headerDate = (date: Date) => format(date, 'dd MMM yyyy');

/** What the agent has done, day by day. */
export function MyActivity() {
  const user = useAppState('userDetails');
  // choice changes with each selection in the sheet, before anything is loaded, so the header can
  // be ahead of the entries until applyFilter has done its work or closeFilter has taken the
  // selection back.
  const {choice, entries, loadMore, isFilterShown, openFilter, closeFilter, onFilterSelected, applyFilter} =
    useMyActivity();
  // Worked out on each render, so entries that loadMore adds go under their days without further
  // bookkeeping.
  const days = toDays(entries);
  // The sheet is mounted just while it is shown, so its custom dates start anew from the current
  // day at each opening. Rows are keyed by their position within a day, so a row's identity
  // depends on the order of the entries.
  return (
    <Screen fixed contentStyle={styles.page}>
      <Card row style={styles.choice}>
        <Column fill gap={0}>
          <Txt weight="semiBold">
            {headerDate(choice.from)}
            {CommonConst.TO}
            {headerDate(choice.to)}
            {CommonConst.DETAILS}
          </Txt>
          <Txt tone="muted">{user?.userName}</Txt>
          <Txt tone="muted">{user?.mobileNo}</Txt>
        </Column>
        <Link accessibilityRole="button" title={CommonConst.CHANGE_LABEL} onPress={openFilter} />
      </Card>
      <SectionList
        sections={days}
        keyExtractor={(_, position) => String(position)}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({section}) => (
          <Row gap={12} style={styles.day}>
            <View style={styles.dot} />
            <Heading size={14}>{section.title}</Heading>
          </Row>
        )}
        renderItem={({item}) => (
          <View style={styles.entry}>
            <ActivityCard activity={item} />
          </View>
        )}
        ListEmptyComponent={NothingToShow}
        onEndReached={loadMore}
        // With 0 some phones never report the end: they round the height and the position of a long list.
        onEndReachedThreshold={0.01}
        contentContainerStyle={styles.timeline}
      />
      {isFilterShown && (
        <MyActivityFilterModal
          filter={choice.filter}
          onClose={closeFilter}
          onFilterSelected={onFilterSelected}
          onApiCall={applyFilter}
        />
      )}
    </Screen>
  );
}

/**
 * Half of it, 5.5, rounds the square to a circle and is also the indent of the joining line, which
 * therefore starts at the middle of the dots.
 */
const DOT = 11;

/**
 * flexGrow lets a short or empty timeline fill the height that is left. The cards' bottom margin
 * lies inside the bordered entry, so the line runs on between two cards.
 */
const styles = StyleSheet.create({
  page: {gap: 8, padding: 0},
  choice: {marginTop: 8, marginHorizontal: 8},
  timeline: {flexGrow: 1, paddingLeft: 16, paddingRight: 8, paddingBottom: 16},
  day: {paddingVertical: 8},
  dot: {width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: COLORS.color_075EE8},
  /** The line that joins the days' dots. */
  entry: {marginLeft: DOT / 2, borderLeftWidth: 1, borderColor: COLORS.color_A0A2A4},
});
