/*
 * Offers the activity filters as radio buttons and, for the custom one, two date fields that open
 * a wheel. A selection goes to the parent at once through onFilterSelected, while loading waits
 * for the Done button; the cross, the back action and a drag all lead to onClose. useCustomDates
 * keeps the accepted range, the dates on the wheel and the end being edited, and a new date has to
 * pass two checks before the parent hears of it.
 */
import {format} from 'date-fns/format';
import {subMonths} from 'date-fns/subMonths';
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {track} from '@/shared/track';
import {Choice} from '@/shared/ui/Choice';
import {Row} from '@/shared/ui/layout';
import {MyButtonPaper} from '@/shared/ui/MyButtonPaper';
import {PickerField} from '@/shared/ui/PickerField';
import {Sheet} from '@/shared/ui/Sheet';
import {Txt} from '@/shared/ui/Txt';
import {DateWheel} from '@/trovik/common/dates/DateWheel';
import {type DateRange, faultOfRange} from '@/trovik/common/dates/dateRange';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {type ActivityFilter, activityFilters} from './activityFilters';

interface Props {
  /**
   * Held by the parent, so the marked radio button changes once the parent has taken over a
   * selection.
   */
  filter: ActivityFilter;
  /** Closes the sheet without a change. */
  onClose: () => void;
  /** Only "customDate" has a range. */
  onFilterSelected: (filter: ActivityFilter, range?: DateRange) => void;
  /** Loads what was selected. */
  onApiCall: () => void;
}

/** Whether the bank no longer has all days of a range. A day begins at midnight UTC. */
function isTooOld({from, to}: DateRange): boolean {
  // Keeps the present time of day. On a phone set to UTC at noon, the day exactly that many months
  // back began before the limit and is too old, while the next day passes.
  const limit = subMonths(new Date(), CommonConst.OLDEST_ACTIVITY_MONTHS).getTime();
  // Uses the day, month and year of the phone's own calendar, so a picked date keeps its number in
  // any time zone.
  return [from, to].some(day => Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) < limit);
}

/** The sheet that asks which days to show. */
export const MyActivityFilterModal = ({filter, onClose, onFilterSelected, onApiCall}: Props) => {
  // Each accepted date is passed on straight away, which is why Done needs no range.
  const dates = useCustomDates(range => onFilterSelected('customDate', range));
  // Coming back to the custom filter sends the range accepted so far, at first today for both
  // ends.
  const select = ({value, event}: (typeof activityFilters)[number]) => {
    track(event);
    onFilterSelected(value, value === 'customDate' ? dates.range : undefined);
  };
  const done = () => {
    track(EventConst.CLICK_MY_ACTIVITIES_DONE_BUTTON);
    onApiCall();
  };
  return (
    <Sheet
      title={CommonConst.FILTER_DATE_RANGE}
      onClose={onClose}
      onBack={onClose}
      onDrag={onClose}
      buttons={<MyButtonPaper title={CommonConst.DONE_LABEL} onPress={done} />}
    >
      <Row accessibilityRole="radiogroup" wrap gap={0}>
        {activityFilters.map(row => (
          <Choice
            key={row.value}
            kind="radio"
            label={row.label}
            checked={row.value === filter}
            onPress={() => select(row)}
            style={styles.half}
          >
            <Txt weight={row.value === filter ? 'semiBold' : 'regular'} fill>
              {row.label}
            </Txt>
          </Choice>
        ))}
      </Row>
      {filter === 'customDate' &&
        (['from', 'to'] as const).map(end => (
          <PickerField
            key={end}
            label={end === 'from' ? CommonConst.FROM_DATE_LABEL : CommonConst.TO_DATE_LABEL}
            required
            text={dates.texts[end]}
            icon="calendar"
            onPress={() => dates.edit(end)}
          />
        ))}
      {dates.wheel && <DateWheel {...dates.wheel} />}
    </Sheet>
  );
};

/** The two dates of "customDate". */
function useCustomDates(onAccept: (range: DateRange) => void) {
  // One Date object serves both ends for as long as the sheet is mounted. toText recognises it by
  // identity, so it must be neither copied nor made anew on a render.
  const [opened] = useState(() => new Date());
  const [range, setRange] = useState<DateRange>({from: opened, to: opened});
  /** The dates on the wheel. A date that is too old stays on it, although it isn't accepted. */
  const [turned, setTurned] = useState(range);
  // Undefined means that no end is being edited, and then no wheel is shown.
  const [end, edit] = useState<keyof DateRange>();

  // Closes the wheel first, whatever the outcome. A fault of the range then leaves all dates as
  // they were, a date that is too old changes the wheel's dates alone, and one that passes both
  // checks also becomes the range and goes to the parent.
  const onCustomDateHandler = (edited: keyof DateRange, date: Date) => {
    edit(undefined);
    // Built on the accepted range and not on the wheel's dates, so a date refused earlier at the
    // other end can't slip into the check or the request.
    const wanted = {...range, [edited]: date};
    const fault = faultOfRange(wanted);
    if (fault) return onErrorHandler({message2: fault});
    setTurned({...turned, [edited]: date});
    if (isTooOld(wanted)) return onErrorHandler({message2: CommonConst.DATE_LIMIT_ERROR});
    setRange(wanted);
    onAccept(wanted);
  };

  // An end that was never replaced reads 17/01/2026, a picked one 02-01-2026. The comparison is by
  // object, not by day.
  const toText = (date: Date) => format(date, date === opened ? 'dd/MM/yyyy' : 'dd-MM-yyyy');
  return {
    range,
    texts: {from: toText(range.from), to: toText(range.to)},
    edit,
    wheel: end && {end, date: turned[end], onOk: (date: Date) => onCustomDateHandler(end, date)},
  };
}

/**
 * Two choices fill a row exactly, which works because the row's gap is 0.
 */
const styles = StyleSheet.create({half: {width: '50%'}});
