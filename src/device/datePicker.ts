import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {startOfDay} from 'date-fns/startOfDay';

/** The first and the last day that can be picked. */
export interface DateLimits {
  earliest?: Date;
  latest?: Date;
}

let blockedUntil = 0;

/** Opens the system's date picker. Returns the day's midnight, or nothing if it is cancelled or can't be opened. */
export async function pickDate(opensOn: Date, {earliest, latest}: DateLimits = {}) {
  // Until the picker covers the screen, a second field can be pressed too. The library would never answer that call.
  // A time limit, because a picker may also stay open in another activity, beneath this one.
  const now = performance.now();
  if (now < blockedUntil) return undefined;
  blockedUntil = now + 2000;
  const picked = await new Promise<Date | undefined>(resolve =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value: opensOn,
      minimumDate: earliest,
      maximumDate: latest,
      // The library's date has the time of day that the picker was opened on.
      onValueChange: (_, date) => resolve(startOfDay(date)),
      onDismiss: () => resolve(undefined),
      onError: () => resolve(undefined),
    }),
  );
  blockedUntil = 0;
  return picked;
}
