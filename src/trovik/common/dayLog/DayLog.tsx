import {format} from 'date-fns/format';
import {useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {Badge} from '../../../shared/ui/Badge';
import {Column, Row} from '../../../shared/ui/layout';
import {PickerField} from '../../../shared/ui/PickerField';
import {scaleFont} from '../../../shared/ui/scaling';
import {Txt} from '../../../shared/ui/Txt';
import type {AttendanceEntry} from '../../core/state/areas/visits';
import {CardContainer} from '../../core/widgets/CardContainer';
import {Pagination} from '../../core/widgets/Pagination';
import {Tabbar} from '../../core/widgets/Tabbar';
import {ColumnTitle, TableHead, TableRow} from '../../core/widgets/Table';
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
      <Column fill gap={0}>
        <TableHead>
          <ColumnTitle style={styles.mark}>Marked</ColumnTitle>
          <ColumnTitle style={styles.date}>Date</ColumnTitle>
          <ColumnTitle style={styles.time}>Time</ColumnTitle>
          <ColumnTitle fill>Location</ColumnTitle>
        </TableHead>
        <FlatList
          data={rows}
          keyExtractor={({displayDate}) => displayDate}
          renderItem={({item}) => <Day entry={item} onPress={() => open(item)} />}
        />
      </Column>
      {tab === CUSTOM && <Pagination page={page} totalPageCount={pageCount} onPaginate={showPage} />}
    </CardContainer>
  );
}

const Day = ({entry, onPress}: {entry: AttendanceEntry; onPress: () => void}) => {
  const {dateTime, displayDate, address} = entry;
  return (
    <TableRow onPress={onPress}>
      <View style={styles.mark}>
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

const ends = {
  from: {label: CommonConst.FROM_LABEL, event: EventConst.Trovik_ViewAttandance_CUSTOM_FROM_DATE},
  to: {label: CommonConst.TO_LABEL, event: EventConst.Trovik_ViewAttandance_CUSTOM_TO_DATE},
};

function RangeCard({range, onChoose}: {range: DateRange; onChoose: (range: DateRange) => void}) {
  const [edited, edit] = useState<keyof DateRange>();
  return (
    <Row gap={16}>
      {(['from', 'to'] as const).map(end => (
        <PickerField
          key={end}
          label={ends[end].label}
          text={format(range[end], 'dd-MM-yyyy')}
          icon="calendar"
          onPress={() => edit(end)}
          style={styles.end}
        />
      ))}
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
    </Row>
  );
}

const styles = StyleSheet.create({
  mark: {width: scaleFont(52)},
  date: {width: 70},
  time: {width: 58},
  end: {flex: 1},
});
