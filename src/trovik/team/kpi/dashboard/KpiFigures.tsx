/*
 * Draws one scrolling list from three kinds of lines: KPI cards, a row of group chips and team
 * members. `useKpiFigures` supplies the data and the press handlers, `toLines` flattens the data,
 * and `draw` picks the component for a line. Reaching the end asks the hierarchy for the next
 * page, while scrolling at the end repeats a page that stalled.
 */
import {ActivityIndicator, FlatList, type NativeScrollEvent, StyleSheet, View} from 'react-native';
import {Empty} from '@/shared/ui/Empty';
import {GUTTER} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import type {KpiPerformanceRow, KpiTeamMember} from '@/trovik/core/state/areas/team';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {LastUpdated} from '../lastUpdate';
import {PerformanceCard} from '../PerformanceCard';
import {GroupChips} from './GroupChips';
import {MemberCard} from './MemberCard';
import {type FiguresSubject, useKpiFigures} from './useKpiFigures';

/**
 * Has one of `card`, `groups` and `member`; `draw` tells the lines apart by which property is
 * present.
 */
type Line = {key: string} & ({card: KpiPerformanceRow} | {groups: string[]} | {member: KpiTeamMember});

/**
 * Keys combine kind and position, so a card and a member at the same position don't clash: two
 * cards, some groups and one member give `card 0`, `card 1`, `groups`, `member 0`. Missing cards
 * or members count as none.
 */
const toLines = (
  cards: KpiPerformanceRow[] = [],
  groups: string[],
  members: KpiTeamMember[] = [],
): Line[] => [
  ...cards.map((card, position) => ({key: `card ${position}`, card})),
  ...(groups.length > 0 ? [{key: 'groups', groups}] : []),
  ...members.map((member, position) => ({key: `member ${position}`, member})),
];

/**
 * The last 20 points count as the end: with a content height of 2000 and a window of 700, this is
 * true from an offset of 1280.
 */
const isAtEnd = ({contentOffset, layoutMeasurement, contentSize}: NativeScrollEvent) =>
  contentOffset.y + layoutMeasurement.height >= contentSize.height - 20;

/** A person's or an outlet's KPI cards and, below them, the person's team. */
export function KpiFigures(subject: FiguresSubject) {
  const {figures, noDataText, hasDetails, onClickKpiCard, hierarchy, handleCardPress} =
    useKpiFigures(subject);
  const {groups, listing} = hierarchy;
  const isLoading = listing?.status === 'loading';
  // Splits the footer's cases: a first page that is loading shows neither spinner nor text, a
  // later page shows the spinner, and the text for an empty team waits until loading is over.
  const hasMembers = !!listing?.members.length;

  const draw = (line: Line) => {
    if ('member' in line) return <MemberCard member={line.member} onView={handleCardPress} />;
    if ('groups' in line)
      return <GroupChips groups={line.groups} chosen={listing?.group} onChoose={hierarchy.chooseGroup} />;
    return (
      <PerformanceCard
        item={line.card}
        selectedMetrics={subject.filters.chosen.metrics}
        isObsData={subject.isObsData}
        disableViewMore={!hasDetails}
        onClickKpiCard={onClickKpiCard}
      />
    );
  };

  return (
    <FlatList
      testID="figures"
      data={toLines(figures?.rows, groups, listing?.members)}
      renderItem={({item}) => draw(item)}
      windowSize={5}
      onEndReached={hierarchy.loadMore}
      onEndReachedThreshold={0.05}
      scrollEventThrottle={16}
      onScroll={({nativeEvent}) => isAtEnd(nativeEvent) && hierarchy.retry()}
      ListHeaderComponent={
        <View style={styles.head}>
          {noDataText ? <Empty text={noDataText} /> : <LastUpdated time={figures?.lastUpdate} />}
        </View>
      }
      ListFooterComponent={
        <View style={styles.foot}>
          {isLoading && hasMembers && (
            <ActivityIndicator accessibilityLabel="Loading" size="large" color={COLORS.blue} />
          )}
          {listing && !isLoading && !hasMembers && <Empty text={CommonConst.KPI_HIERARCY_ERROR_MESSAGE} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  head: {paddingHorizontal: GUTTER, paddingTop: 12},
  // The same height with and without the spinner: a list that shrinks scrolls, which would load a failed page again.
  foot: {minHeight: 56, justifyContent: 'center'},
});
