/*
 * Draws a grid of values for the month or year it is given, with arrows that step through time. It
 * doesn't hold the shown month: each arrow works out a new one and hands it to `onDateChange`, and
 * the parent passes it back as `shown`. The same month serves both views, so switching between
 * them keeps the place.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Empty} from '@/shared/ui/Empty';
import {Column, Row} from '@/shared/ui/layout';
import {Heading, Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {Grid} from '../../Grid';
import {
  addMonths,
  generateMonthDays,
  getMonthName,
  type Month,
  months,
  monthsBetween,
  thisMonth,
} from '../../months';
import {Stepper} from '../../Stepper';

/** The keys are day numbers, or short names of months in lower case. */
export type CalendarValues = Record<string, string | undefined>;

/**
 * `data` may be missing or incomplete, for instance while a month loads. Every cell is still
 * drawn, with a hyphen for its value.
 */
interface Props {
  selectedCalendarView: string;
  shown: Month;
  data?: CalendarValues;
  onDateChange: (month: Month) => void;
}

/** The bank has no earlier figures. */
const FIRST: Month = {year: 2023, month: 1};

const weekDays = [text.S, text.M, text.T, text.W, text.T, text.F, text.S];

/** A value for each day of a month, or for each month of a year. */
export function CustomCalendar({selectedCalendarView, shown, data = {}, onDateChange}: Props) {
  // Read once when the calendar mounts, so the upper limit stays put while it is open.
  const [last] = useState(thisMonth);
  const left = monthsBetween(shown, last);
  // A step forward is cut to the months left. With May 2025 as the last month, a year on from June
  // 2024 would be June 2025, but 11 months are left, so it ends at May 2025. A step back needs no
  // cut: the year arrow stops in 2023, and a year back from January 2024 is exactly the first
  // month.
  const move = (count: number) => onDateChange(addMonths(shown, Math.min(count, left)));
  const years = (
    <Stepper
      unit="year"
      value={shown.year}
      isFirst={shown.year <= FIRST.year}
      isLast={shown.year >= last.year}
      onStep={step => move(step * 12)}
    />
  );

  // Lower case makes "Monthly" and "MONTHLY" choose the same view.
  switch (selectedCalendarView.toLowerCase()) {
    // The initials fill the first line of seven and the days follow. Falsy entries among the days
    // make no cell. A day is looked up by its plain number, so the key must be "3", not "03".
    case text.MONTHLY:
      return (
        <Column gap={4}>
          <Row justify="space-between">
            {years}
            <Stepper
              unit="month"
              value={getMonthName(shown.month)}
              isFirst={monthsBetween(FIRST, shown) <= 0}
              isLast={left <= 0}
              onStep={move}
            />
          </Row>
          <Grid columns={7} gap={4}>
            {[
              ...weekDays.map(initial => (
                <Txt key={initial} size={12} weight="semiBold" tone="muted" align="center">
                  {initial}
                </Txt>
              )),
              ...generateMonthDays(shown).map(
                day => day && <Cell key={day} name={day} value={data[day]} isSmall />,
              ),
            ]}
          </Grid>
        </Column>
      );
    case text.YEARLY:
      return (
        <Column gap={4}>
          <Row justify="space-between">
            <Heading>Year</Heading>
            {years}
          </Row>
          <Grid columns={4}>
            {months.map((_, index) => {
              // Months count from 1, the index from 0.
              const name = getMonthName(index + 1);
              return <Cell key={name} name={name} value={data[name.toLowerCase()]} />;
            })}
          </Grid>
        </Column>
      );
    default:
      return <Empty text="No calendar view selected." />;
  }
}

interface CellProps {
  name: string | number;
  value?: string;
  isSmall?: boolean;
}

/**
 * The hyphen replaces only an undefined value. The label lets a screen reader say name and value
 * together, as in "3: 77".
 */
const Cell = ({name, value = text.HYPHEN_SYMBOL, isSmall}: CellProps) => (
  <View
    accessible
    role="group"
    accessibilityLabel={`${name}: ${value}`}
    style={[styles.cell, {minHeight: isSmall ? 42 : 55}]}
  >
    <Txt size={12} tone="muted">
      {name}
    </Txt>
    <Txt size={isSmall ? 10 : 14} weight="semiBold" align="center">
      {value}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: RADIUS.control,
    borderColor: COLORS.grey89,
  },
});
