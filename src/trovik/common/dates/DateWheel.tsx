import {format} from 'date-fns/format';
import {getDaysInMonth} from 'date-fns/getDaysInMonth';
import {useEffect, useRef, useState} from 'react';
import {track} from '@/shared/track';
import {Dialog} from '@/shared/ui/Dialog';
import {Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {ColumnTitle, TableHead} from '@/trovik/core/widgets/Table';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DateRange} from './dateRange';
import {WheelColumn, type WheelHandle, type WheelRow} from './WheelColumn';

interface Props {
  /** Which end of the range the user chooses. */
  end: keyof DateRange;
  /** The date that is chosen at first. */
  date: Date;
  /** Logged when the wheel appears. */
  event?: string;
  /** Whether every turn is logged too. */
  countsTurns?: boolean;
  /** The only way to close the wheel. */
  onOk: (date: Date) => void;
}

const numbered = (first: number, last: number): WheelRow[] =>
  Array.from({length: last - first + 1}, (_, index) => ({
    value: first + index,
    label: String(first + index),
  }));

const thisYear = new Date().getFullYear();
const years = numbered(thisYear - 10, thisYear + 1);
const months = numbered(0, 11).map(({value}) => ({value, label: format(new Date(2000, value), 'MMM')}));

type Parts = Record<'day' | 'month' | 'year', number>;

const partsOf = (date: Date): Parts => ({
  day: date.getDate(),
  month: date.getMonth(),
  year: date.getFullYear(),
});

/** If the month is too short for the day, returns the month's last day. */
const dateOf = ({day, month, year}: Parts) =>
  new Date(year, month, Math.min(day, getDaysInMonth(new Date(year, month))));

/** A dialog with three wheels, for the first or the last day of a range. */
export function DateWheel({end, date, event, countsTurns, onOk}: Props) {
  const [chosen, setChosen] = useState(date);
  const wheels = useRef<Partial<Record<keyof Parts, WheelHandle | null>>>({});
  const isAccepted = useRef(false);

  useEffect(() => {
    if (event) track(event);
  }, [event]);

  /** Takes the date once all wheels have stopped. */
  const accept = () => {
    isAccepted.current = true;
    const {current} = wheels;
    const [day, month, year] = [current.day?.value(), current.month?.value(), current.year?.value()];
    if (day !== undefined && month !== undefined && year !== undefined) onOk(dateOf({day, month, year}));
  };

  const columns: [part: keyof Parts, name: string, rows: WheelRow[]][] = [
    ['day', CommonConst.DAY_LABEL, numbered(1, getDaysInMonth(chosen))],
    ['month', CommonConst.MONTH_LABEL, months],
    ['year', CommonConst.YEAR_LABEL, years],
  ];
  return (
    <Dialog
      title={end === 'from' ? CommonConst.FROM_LABEL : CommonConst.TO_LABEL}
      buttons={<MyButtonPaper title={CommonConst.OK_LABEL} onPress={accept} />}
    >
      <TableHead>
        {columns.map(([part, name]) => (
          <ColumnTitle key={part} size={14} align="center" fill>
            {name}
          </ColumnTitle>
        ))}
      </TableHead>
      <Row gap={0}>
        {columns.map(([part, name, rows]) => (
          <WheelColumn
            key={part}
            ref={wheel => {
              wheels.current[part] = wheel;
            }}
            name={name}
            rows={rows}
            value={partsOf(chosen)[part]}
            onTurn={value => {
              if (event && countsTurns) track(event);
              // Another wheel may have stopped at the same moment, so only this part may change.
              setChosen(newest => dateOf({...partsOf(newest), [part]: value}));
            }}
            onRest={() => {
              if (isAccepted.current) accept();
            }}
          />
        ))}
      </Row>
    </Dialog>
  );
}
