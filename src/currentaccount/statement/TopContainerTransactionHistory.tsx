import {format} from 'date-fns/format';
import Calendar from 'lucide-react-native/icons/calendar';
import Search from 'lucide-react-native/icons/search';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Card} from '@/shared/ui/Card';
import {DateField} from '@/shared/ui/DateField';
import {Row} from '@/shared/ui/layout';
import type {FieldLook} from '@/shared/ui/skin';
import {Span, Txt} from '@/shared/ui/Txt';
import {Cont} from '../constants/Cont';
import {Color} from '../look/theme';
import {RoundButton} from './RoundButton';
import type {Range} from './statementRequests';

interface Props {
  accountNumber?: string;
  range: Range;
  onChange: (range: Range) => void;
  onSearchPressed: () => void;
}

const look: Partial<FieldLook> = {shape: 'underlined', fill: 'transparent', size: 14};

/** If the earlier month doesn't have that day, the date moves into the next month: 31 August gives 3 March. */
const sixMonthsBefore = (day: Date) => new Date(day.getFullYear(), day.getMonth() - 6, day.getDate());

/** The account's number and the range. A picked day is used from the next search or e-mail on. */
export function TopContainerTransactionHistory({accountNumber, range, onChange, onSearchPressed}: Props) {
  const [today] = useState(() => new Date());
  const field = (end: keyof Range) => ({
    label: Cont[end],
    text: format(range[end], Cont.DD_MM_YYYY),
    opensOn: range[end],
    onPick: (day: Date) => onChange({...range, [end]: day}),
    icon: <Calendar size={18} color={Color.dimgrey} style={styles.calendar} />,
    look,
    style: styles.field,
  });
  return (
    <Card gap={0}>
      <Txt tone="muted">
        {`${Cont.account_Number} : `}
        <Span weight="bold" tone="text">
          {accountNumber}
        </Span>
      </Txt>
      <Row>
        <DateField {...field('from')} earliest={sixMonthsBefore(range.to)} latest={range.to} />
        <DateField {...field('to')} earliest={range.from} latest={today} />
        <RoundButton label="Search" Icon={Search} onPress={onSearchPressed} />
      </Row>
    </Card>
  );
}

const styles = StyleSheet.create({
  field: {flex: 1},
  // Stands beside the label, because at large text the date needs the field's whole width.
  calendar: {position: 'absolute', top: 6, right: 4},
});
