import {FlatList, StyleSheet, View} from 'react-native';
import {Badge} from '@/shared/ui/Badge';
import {Column} from '@/shared/ui/layout';
import {useScaleFont} from '@/shared/ui/scaling';
import {Txt} from '@/shared/ui/Txt';
import type {AttendanceEntry} from '@/trovik/core/state/areas/visits';
import {CardContainer} from '@/trovik/core/widgets/CardContainer';
import {NothingToShow} from '@/trovik/core/widgets/NothingToShow';
import {Pagination} from '@/trovik/core/widgets/Pagination';
import {Tabbar} from '@/trovik/core/widgets/Tabbar';
import {ColumnTitle, TableHead, TableRow} from '@/trovik/core/widgets/Table';
import {EventConst} from '@/trovik/texts/EventConst';
import {RangeFields} from '../dates/RangeFields';
import {CUSTOM, rangeTabs} from '../dates/rangeTabs';
import type {LoggedPerson} from './dayLogRequests';
import {type DayLogEvents, useDayLog} from './useDayLog';

const wheelEvents = {
  from: EventConst.Trovik_ViewAttandance_CUSTOM_FROM_DATE,
  to: EventConst.Trovik_ViewAttandance_CUSTOM_TO_DATE,
};

interface Props {
  person: LoggedPerson;
  events: DayLogEvents;
}

/** A list of days that shows when and where an agent has started work. */
export function DayLog({person, events}: Props) {
  const {tab, select, range, chooseRange, page, rows, pageCount, showPage, open} = useDayLog(person, events);
  const mark = useMarkWidth();
  return (
    <CardContainer fixed>
      <Tabbar tabdata={rangeTabs} selected={tab} select={select} />
      {tab === CUSTOM && (
        <RangeFields
          range={range}
          pattern="dd-MM-yyyy"
          events={wheelEvents}
          countsTurns={events.countsTurns}
          onChoose={chooseRange}
        />
      )}
      <Column fill gap={0}>
        <TableHead>
          <ColumnTitle style={mark}>Marked</ColumnTitle>
          <ColumnTitle style={styles.date}>Date</ColumnTitle>
          <ColumnTitle style={styles.time}>Time</ColumnTitle>
          <ColumnTitle fill>Location</ColumnTitle>
        </TableHead>
        <FlatList
          data={rows}
          keyExtractor={({displayDate}) => displayDate}
          contentContainerStyle={styles.rows}
          ListEmptyComponent={NothingToShow}
          renderItem={({item}) => <Day entry={item} onPress={() => open(item)} />}
        />
      </Column>
      {tab === CUSTOM && <Pagination page={page} totalPageCount={pageCount} onPaginate={showPage} />}
    </CardContainer>
  );
}

const useMarkWidth = () => ({width: useScaleFont()(52)});

const Day = ({entry, onPress}: {entry: AttendanceEntry; onPress: () => void}) => {
  const {dateTime, displayDate, address} = entry;
  const mark = useMarkWidth();
  return (
    <TableRow onPress={onPress}>
      <View style={mark}>
        <Badge text={dateTime ? 'P' : 'Ab'} mood={dateTime ? 'success' : 'error'} />
      </View>
      <Txt size={12} style={styles.date}>
        {displayDate}
      </Txt>
      <Txt size={12} style={styles.time}>
        {dateTime}
      </Txt>
      <Txt size={12} fill>
        {address}
      </Txt>
    </TableRow>
  );
};

const styles = StyleSheet.create({
  rows: {flexGrow: 1},
  date: {width: 70},
  time: {width: 58},
});
