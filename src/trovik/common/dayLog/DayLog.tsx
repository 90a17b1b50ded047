import {format} from 'date-fns/format';
import {useState} from 'react';
import {FlatList, Pressable, StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import type {AttendanceEntry} from '../../core/state/areas/visits';
import {CardContainer} from '../../core/widgets/CardContainer';
import {Pagination} from '../../core/widgets/Pagination';
import {Tabbar} from '../../core/widgets/Tabbar';
import {CommonConst} from '../../texts/CommonConst';
import {EventConst} from '../../texts/EventConst';
import {DateWheel} from '../dates/DateWheel';
import type {DateRange} from '../dates/dateRange';
import type {LoggedPerson} from './dayLogRequests';
import {CUSTOM, type DayLogEvents, useDayLog} from './useDayLog';

const tabs = [
  {id: 0, title: 'Last 10 Days'},
  {id: 1, title: 'This Month'},
  {id: CUSTOM, title: 'Custom'},
];

interface Props {
  person: LoggedPerson;
  events: DayLogEvents;
}

/** On which days an agent has started work, when and where. */
export function DayLog({person, events}: Props) {
  const {tab, select, range, chooseRange, page, rows, pageCount, showPage, open} = useDayLog(person, events);
  return (
    <CardContainer>
      <Tabbar tabdata={tabs} selected={tab} select={select} />
      {tab === CUSTOM && <RangeCard range={range} onChoose={chooseRange} />}
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.mark, styles.title]}>Marked</Text>
        <Text style={[styles.date, styles.title]}>Date</Text>
        <Text style={[styles.time, styles.title]}>Time</Text>
        <Text style={[styles.place, styles.title]}>Location</Text>
      </View>
      <FlatList
        data={rows}
        keyExtractor={({displayDate}) => displayDate}
        renderItem={({item}) => <Day entry={item} onPress={() => open(item)} />}
        style={styles.days}
      />
      {tab === CUSTOM && <Pagination page={page} totalPageCount={pageCount} onPaginate={showPage} />}
    </CardContainer>
  );
}

const Day = ({entry, onPress}: {entry: AttendanceEntry; onPress: () => void}) => {
  const {dateTime, displayDate, address} = entry;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.mark}>
        <Text style={[styles.badge, !dateTime && styles.absent]}>{dateTime ? 'P' : 'Ab'}</Text>
      </View>
      <Text style={[styles.date, styles.text]}>{displayDate}</Text>
      <Text style={[styles.time, styles.text]}>{dateTime}</Text>
      <Text style={[styles.place, styles.text]}>{address}</Text>
    </Pressable>
  );
};

const ends = {
  from: {label: CommonConst.FROM_LABEL, event: EventConst.Trovik_ViewAttandance_CUSTOM_FROM_DATE},
  to: {label: CommonConst.TO_LABEL, event: EventConst.Trovik_ViewAttandance_CUSTOM_TO_DATE},
};

function RangeCard({range, onChoose}: {range: DateRange; onChoose: (range: DateRange) => void}) {
  const [edited, edit] = useState<keyof DateRange>();
  return (
    <View style={styles.range}>
      {(['from', 'to'] as const).map(end => {
        const text = format(range[end], 'dd-MM-yyyy');
        return (
          <Pressable
            key={end}
            accessibilityRole="button"
            accessibilityLabel={`${ends[end].label} ${text}`}
            onPress={() => edit(end)}
            style={styles.end}
          >
            <Text style={styles.endLabel}>{ends[end].label}</Text>
            <Text style={styles.endText}>{text}</Text>
          </Pressable>
        );
      })}
      {edited && (
        <DateWheel
          end={edited}
          date={range[edited]}
          event={ends[edited].event}
          onOk={date => {
            edit(undefined);
            onChoose({...range, [edited]: date});
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderBottomWidth: 1,
    borderColor: COLORS.color_EAEAEA,
  },
  head: {
    minHeight: 40,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: COLORS.headerBackground,
  },
  title: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 12, color: COLORS.white},
  days: {flex: 1},
  pressed: {backgroundColor: COLORS.color_F4F5FF},
  mark: {width: 48},
  date: {width: 66},
  time: {width: 58},
  place: {flex: 1},
  text: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, lineHeight: 17, color: COLORS.color_292C31},
  badge: {
    width: 28,
    paddingVertical: 5,
    borderRadius: 6,
    overflow: 'hidden',
    fontFamily: FONT_FAMILY.HeroNewSemiBold,
    fontSize: 12,
    textAlign: 'center',
    color: COLORS.white,
    backgroundColor: COLORS.defaultGreen,
  },
  absent: {backgroundColor: COLORS.defaultRed},
  range: {flexDirection: 'row', gap: 8, marginBottom: 8, paddingHorizontal: 8},
  end: {
    flex: 1,
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.color_DADFE7,
  },
  endLabel: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 11, color: COLORS.color_696B6F},
  endText: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 14, color: COLORS.color_292C31},
});
