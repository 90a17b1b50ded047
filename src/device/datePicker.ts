import {DateTimePickerAndroid} from '@react-native-community/datetimepicker';

/** The first and the last day that can be picked. */
export interface DateLimits {
  earliest?: Date;
  latest?: Date;
}

/** The system's date picker; gives nothing when it is cancelled or can't be opened. */
export const pickDate = (opensOn: Date, {earliest, latest}: DateLimits = {}) =>
  new Promise<Date | undefined>(resolve =>
    DateTimePickerAndroid.open({
      mode: 'date',
      value: opensOn,
      minimumDate: earliest,
      maximumDate: latest,
      onValueChange: (_, date) => resolve(date),
      onDismiss: () => resolve(undefined),
      onError: () => resolve(undefined),
    }),
  );
