import {format} from 'date-fns/format';
import {getDaysInMonth} from 'date-fns/getDaysInMonth';
import {useEffect, useState} from 'react';
import {track} from '@/shared/track';
import {Dialog} from '@/shared/ui/Dialog';
import {Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {ColumnTitle, TableHead} from '@/trovik/core/widgets/Table';
import {CommonConst} from '@/trovik/texts/CommonConst';
import type {DateRange} from './dateRange';
import {WheelColumn} from './WheelColumn';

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

const count = (first: number, last: number) =>
  Array.from({length: last - first + 1}, (_, index) => first + index);

const thisYear = new Date().getFullYear();
const years = count(thisYear - 10, thisYear + 1).map(year => ({value: year, label: String(year)}));
const months = count(0, 11).map(month => ({value: month, label: format(new Date(2000, month), 'MMM')}));

/** A dialog with three wheels, for the first or the last day of a range. */
export function DateWheel({end, date, event, countsTurns, onOk}: Props) {
  const [chosen, setChosen] = useState(date);
  const [year, month, day] = [chosen.getFullYear(), chosen.getMonth(), chosen.getDate()];

  useEffect(() => {
    if (event) track(event);
  }, [event]);

  /** If the month is too short for the chosen day, its last day is chosen. */
  const turn = (newYear: number, newMonth: number, newDay: number) => {
    if (event && countsTurns) track(event);
    const lastDay = getDaysInMonth(new Date(newYear, newMonth));
    setChosen(new Date(newYear, newMonth, Math.min(newDay, lastDay)));
  };
  const days = count(1, getDaysInMonth(chosen)).map(value => ({value, label: String(value)}));

  return (
    <Dialog
      title={end === 'from' ? CommonConst.FROM_LABEL : CommonConst.TO_LABEL}
      buttons={<MyButtonPaper title={CommonConst.OK_LABEL} onPress={() => onOk(chosen)} />}
    >
      <TableHead>
        {[CommonConst.DAY_LABEL, CommonConst.MONTH_LABEL, CommonConst.YEAR_LABEL].map(name => (
          <ColumnTitle key={name} size={14} align="center" fill>
            {name}
          </ColumnTitle>
        ))}
      </TableHead>
      <Row gap={0}>
        <WheelColumn
          name={CommonConst.DAY_LABEL}
          rows={days}
          value={day}
          onTurn={value => turn(year, month, value)}
        />
        <WheelColumn
          name={CommonConst.MONTH_LABEL}
          rows={months}
          value={month}
          onTurn={value => turn(year, value, day)}
        />
        <WheelColumn
          name={CommonConst.YEAR_LABEL}
          rows={years}
          value={year}
          onTurn={value => turn(value, month, day)}
        />
      </Row>
    </Dialog>
  );
}
