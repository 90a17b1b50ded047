// The customer's PAN, which the bank asks for once the day's limit is exceeded.
import {useState} from 'react';
import {Constants} from '../Constants';
import type {PanDetails} from '../requests/paymentRequests';

type Name = keyof PanDetails;

function isPastDate(text: string): boolean {
  const [, day, month, year] = /^(0[1-9]|[12]\d|3[01])\/(0[1-9]|1[0-2])\/(\d{4})$/.exec(text) ?? [];
  return new Date(Number(year), Number(month) - 1, Number(day)) <= new Date();
}

const rules: Record<Name, {isValid(text: string): boolean; message: string}> = {
  panNumber: {
    isValid: text => /^[a-z]{5}\d{4}[a-z]$/i.test(text),
    message: Constants.panValidationLengthErrorMsg,
  },
  panHolderName: {isValid: text => /^[a-z\s]+$/i.test(text), message: Constants.panHolderNameLengthErrorMsg},
  dob: {isValid: isPastDate, message: Constants.dobErrorMsg},
};

export type PanEntry = ReturnType<typeof usePanEntry>;

export function usePanEntry() {
  const [values, setValues] = useState<PanDetails>({panNumber: '', panHolderName: '', dob: ''});
  const [errors, setErrors] = useState<Partial<PanDetails>>({});

  function onChange(text: string, name: Name) {
    const {isValid, message} = rules[name];
    setValues(before => ({...before, [name]: text}));
    setErrors(before => ({...before, [name]: isValid(text.trim()) ? undefined : message}));
  }

  /** Marks the number or the name if it is empty. Whether they are right is checked by the bank. */
  function handleValidation(): boolean {
    const empty = (['panNumber', 'panHolderName'] as const).find(name => !values[name].trim());
    if (empty) onChange('', empty);
    return !empty;
  }

  return {values, errors, onChange, handleValidation};
}
