import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {startOfDay} from 'date-fns/startOfDay';

/** The first and the last day that can be picked. */
export interface DateLimits {
  earliest?: Date;
  latest?: Date;
}

/** Opens the system's date picker. Returns the day's midnight, or nothing if it is cancelled or can't be opened. */
export const pickDate = (opensOn: Date, {earliest, latest}: DateLimits = {}) =>
  new Promise<Date | undefined>(resolve =>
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
