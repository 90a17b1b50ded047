import {format} from 'date-fns/format';
import {useMemo} from 'react';
import {Pressable, SectionList, StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {useAppState} from '../../core/state/store';
import {CommonConst} from '../../texts/CommonConst';
import {ActivityCard} from './ActivityCard';
import {MyActivityFilterModal} from './MyActivityFilterModal';
import {toDays} from './toDays';
import {useMyActivity} from './useMyActivity';

const headerDate = (date: Date) => format(date, 'dd MMM yyyy');

/** What the agent has done, day by day. */
export function MyActivity() {
  const user = useAppState('userDetails');
  const {choice, entries, loadMore, isFilterShown, openFilter, closeFilter, onFilterSelected, applyFilter} =
    useMyActivity();
  const days = useMemo(() => toDays(entries), [entries]);
  return (
    <View style={styles.screen}>
      <View style={styles.card}>
        <View style={styles.head}>
          <Text style={styles.range}>
            {headerDate(choice.from)}
            {CommonConst.TO}
            {headerDate(choice.to)}
            {CommonConst.DETAILS}
          </Text>
          <Pressable accessibilityRole="button" onPress={openFilter} hitSlop={12}>
            <Text style={styles.link}>{CommonConst.CHANGE_LABEL}</Text>
          </Pressable>
        </View>
        <Text style={styles.person}>{user?.userName}</Text>
        <Text style={styles.person}>{user?.mobileNo}</Text>
      </View>
      <SectionList
        sections={days}
        keyExtractor={(_, position) => String(position)}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({section}) => (
          <View style={styles.day}>
            <View style={styles.dot} />
            <Text accessibilityRole="header" style={styles.dayName}>
              {section.title}
            </Text>
          </View>
        )}
        renderItem={({item}) => (
          <View style={styles.entry}>
            <ActivityCard activity={item} />
          </View>
        )}
        onEndReached={loadMore}
        onEndReachedThreshold={0}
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
    </View>
  );
}

const DOT = 11;

const styles = StyleSheet.create({
  screen: {flex: 1},
  card: {margin: 10, gap: 4, padding: 14, borderRadius: 10, backgroundColor: COLORS.white},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8},
  range: {flex: 1, fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_292C31},
  link: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_075EE8},
  person: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 13, color: COLORS.color_696B6F},
  timeline: {paddingHorizontal: 16, paddingBottom: 16},
  day: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8},
  dot: {width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: COLORS.color_075EE8},
  dayName: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_292C31},
  /** The line that joins the days' dots. */
  entry: {marginLeft: DOT / 2, borderLeftWidth: 1, borderColor: COLORS.color_A0A2A4},
});
