/*
 * Lets the user pick a month from a grid of one year, with a stepper to change the year. Each
 * month's distance from the current one decides whether it can be pressed, and the choice goes to
 * the parent.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {Sheet} from '@/shared/ui/Sheet';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {RADIUS} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {Grid} from '../Grid';
import {getMonthName, type Month, months, monthsBetween, thisMonth} from '../months';
import {Stepper} from '../Stepper';

interface Props {
  chosen: Month;
  /**
   * Doesn't close the sheet; the parent does that when it takes the month.
   */
  onDateChange: (month: Month) => void;
  onClose: () => void;
}

const MONTHS_BACK = 2;

/** Offers this month and the two before it. */
export function MonthSheet({chosen, onDateChange, onClose}: Props) {
  // `thisMonth` is passed uncalled, so it runs once, on opening, and the range stays put while the
  // sheet is open.
  const [last] = useState(thisMonth);
  const [year, setYear] = useState(last.year);
  return (
    <Sheet onClose={onClose} onBack={onClose} onOutside={onClose}>
      <Row justify="center">
        <Stepper unit="year" value={year} isLast={year >= last.year} onStep={step => setYear(year + step)} />
      </Row>
      <Grid columns={4}>
        {months.map((name, index) => {
          // `index` starts at 0 but a `Month` counts from 1: January is index 0 and month 1.
          const month = {year, month: index + 1};
          // In January 2025, November 2024 has age 2 and is offered, October 2024 has 3 and
          // February 2025 has -1, so both are disabled.
          const age = monthsBetween(month, last);
          const isOffered = age >= 0 && age <= MONTHS_BACK;
          // Compares year and month by their distance, as `month` is a new object on each render.
          const isChosen = monthsBetween(month, chosen) === 0;
          return (
            <Touch
              key={name}
              accessibilityRole="radio"
              aria-checked={isChosen}
              disabled={!isOffered}
              onPress={() => onDateChange(month)}
              style={[styles.month, isOffered && styles.offered, isChosen && styles.chosen]}
            >
              <Txt
                align="center"
                weight={isOffered ? 'semiBold' : 'regular'}
                tone={isChosen ? 'inverse' : 'text'}
                color={isOffered ? undefined : COLORS.darkGrey}
              >
                {getMonthName(month.month)}
              </Txt>
            </Touch>
          );
        })}
      </Grid>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  month: {borderRadius: RADIUS.control},
  offered: {backgroundColor: COLORS.color_ECEDFF},
  chosen: {backgroundColor: COLORS.color_075EE8},
});
