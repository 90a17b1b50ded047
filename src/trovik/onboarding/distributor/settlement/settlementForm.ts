/*
 * Describes the settlement form as data: its blank values, its fields and its checks, which the
 * screen and `useSettlementAccount` take from here. The checks follow the order of the fields on
 * the screen, and the user is told of the first that fails.
 */
import {regexOnlyNumbers} from '@/trovik/core/validators';
import {filled} from '@/trovik/onboarding/common/form/checks';
import type {FieldSpec} from '@/trovik/onboarding/common/form/FormField';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {FieldLengthLimits} from '@/trovik/onboarding/common/widgets/FieldLengthLimits';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

export const blankAccount = {
  accountType: '',
  accountName: '',
  accountNumber: '',
  reenteredAccountNumber: '',
  ifsCode: '',
};

export type Account = typeof blankAccount;

export interface SettlementValues extends Account {
  /**
   * A saved account was loaded, and its number has not been typed again. The error is then that the numbers don't
   * match.
   */
  awaitsRetyping: boolean;
}

export const accountTypes = [text.SAVINGS, text.CURRENT];

const {MAX_LENGTH_NAME, MAX_20, MAX_11} = FieldLengthLimits;

/**
 * Account numbers stay text, so that leading zeros survive: 001234 and 1234 are different numbers.
 */
const digits = {keyboardType: 'number-pad', maxLength: MAX_20, filter: regexOnlyNumbers} as const;

export const accountFields = (onRetype: () => void): FieldSpec<SettlementValues>[] => [
  {name: 'accountName', label: text.ACCOUNT_NAME, maxLength: MAX_LENGTH_NAME},
  {name: 'accountNumber', label: text.ACCOUNT_NUMBER, ...digits, secureTextEntry: true},
  {name: 'reenteredAccountNumber', label: text.REENTER_ACC_NUMBER, ...digits, onEdit: onRetype},
];

export const ifscField: FieldSpec<SettlementValues> = {
  name: 'ifsCode',
  label: text.IFSC_CODE,
  maxLength: MAX_11,
  autoCapitalize: 'characters',
  // Letters become capitals: nrmv0001201 is kept as NRMV0001201.
  filter: typed => typed.toUpperCase(),
};

/**
 * An empty re-entry field fails one of two checks. With 1234 loaded and `awaitsRetyping` set, the
 * first lets it pass and the second reports the mismatch; without the flag the first asks for it.
 * The account number must be checked before these, since two empty fields would match.
 */
export const settlementChecks: Check<SettlementValues>[] = [
  filled('accountType', text.SELECT_ACCOUNT_TYPE),
  filled('accountName', text.ENTER_ACCOUNT_NAME),
  filled('accountNumber', text.ENTER_ACCOUNT_NUMBER),
  [
    'reenteredAccountNumber',
    values => !values.reenteredAccountNumber && !values.awaitsRetyping,
    text.REENTER_ACCOUNT_NUMBER,
  ],
  [
    'reenteredAccountNumber',
    values => values.reenteredAccountNumber !== values.accountNumber,
    text.ACCOUNT_NUMBER_NOT_MATCH,
  ],
  filled('ifsCode', text.ENTER_IFSC),
];
