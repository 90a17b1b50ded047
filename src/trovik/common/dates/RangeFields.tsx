import {format} from 'date-fns/format';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {PickerField} from '@/shared/ui/PickerField';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {DateWheel} from './DateWheel';
import type {DateRange} from './dateRange';

interface Props {
  range: DateRange;
  /** The format of the dates, for date-fns. */
  pattern: string;
  /** The event that the wheel of each end logs. */
  events?: Record<keyof DateRange, string>;
  countsTurns?: boolean;
  /** Must check the range: it may end before it begins. */
  onChoose: (range: DateRange) => void;
}

const labels = {from: CommonConst.FROM_LABEL, to: CommonConst.TO_LABEL};

/** Two fields for the ends of a range. Each opens a wheel. */
export function RangeFields({range, pattern, events, countsTurns, onChoose}: Props) {
  const [edited, edit] = useState<keyof DateRange>();
  return (
    <Row gap={16}>
      {(['from', 'to'] as const).map(end => (
        <PickerField
          key={end}
          label={labels[end]}
          text={format(range[end], pattern)}
          icon="calendar"
          onPress={() => edit(end)}
          style={styles.end}
        />
      ))}
      {edited && (
        <DateWheel
          end={edited}
          date={range[edited]}
          event={events?.[edited]}
          countsTurns={countsTurns}
          onOk={date => {
            edit(undefined);
            onChoose({...range, [edited]: date});
          }}
        />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({end: {flex: 1}});
