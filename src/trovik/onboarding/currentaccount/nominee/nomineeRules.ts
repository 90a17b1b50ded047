/*
 * Holds the fields, the relations to choose from and the checks of the nominee form. PLACES lets
 * other code handle the nominee's and the guardian's address alike. nominationChecks builds the
 * list of checks from the current values, since a guardian is checked only beside a minor. In each
 * check the function returns true when the value is wrong.
 */
import type {Check} from '@/trovik/onboarding/common/form/form';
import {isMinor} from '../common/isMinor';
import {Cont} from '../common/tables/Cont';

// The relations to choose from: for an adult nominee, for a nominee who is a minor, and for a guardian.
export const relationValueNom = [
  'Husband',
  'Wife',
  'Father',
  'Mother',
  'Son',
  'Daughter',
  'Brother',
  'Sister',
];
export const minorNomVal = ['Son', 'Daughter', 'Brother', 'Sister'];
export const relationValue = ['Father', 'Mother', 'Brother', 'Sister'];

/**
 * All values are text, and an empty string means not filled in.
 */
export const initialVal = {
  name: '',
  nomineeDob: '',
  nomineeRelation: '',
  nomineeAdd: '',
  nomineePincode: '',
  gaurdianName: '',
  gaurdianRelation: '',
  gaurdianDob: '',
  gaurdianAdd: '',
  gaurdianPin: '',
  // The places that were found for the two pin codes.
  nomineeState: '',
  nomineeCity: '',
  gaurdianState: '',
  gaurdianCity: '',
};

export type Nomination = typeof initialVal;

/** The names of a person's address fields. */
export const PLACES = {
  nominee: {address: 'nomineeAdd', pin: 'nomineePincode', state: 'nomineeState', city: 'nomineeCity'},
  guardian: {address: 'gaurdianAdd', pin: 'gaurdianPin', state: 'gaurdianState', city: 'gaurdianCity'},
} as const;

export type Person = keyof typeof PLACES;

export const PIN_LENGTH = 6;
/**
 * The least length of an address and of the guardian's name, separate from the pin code's exact
 * length.
 */
const SHORTEST = 6;

/**
 * Ignores case, so "ANITA sharma" equals "Anita Sharma".
 */
const isSame = (name: string, other: string) => name.toLowerCase() === other.toLowerCase();

/**
 * The first check finds names of a single word: "Ram1" matches as a whole, "Ravi Sharma" does not
 * because of its space. The second finds the same letter three times in a row, as in "Raaam".
 */
const nameChecks = (field: 'name' | 'gaurdianName'): Check<Nomination>[] => [
  [field, values => /^[a-z](_?[a-z\d])*$/i.test(values[field].trim()), Cont.NAME_FNAME_VAL],
  [field, values => /([a-z])\1\1/.test(values[field]), Cont.NAME_CONSE_VAL],
  [field, values => !/[aeiou]/i.test(values[field]), Cont.NAME_VOWEL_VAL],
];

/** If several checks of one field fail, the last one's message is shown. */
export function nominationChecks(values: Nomination, customerName: string): Check<Nomination>[] {
  // The order sets which message wins. "Ram1" fails NAME_VAL for its digit and then
  // NAME_FNAME_VAL, so the latter is shown.
  const nominee: Check<Nomination>[] = [
    ['name', ({name}) => /[^a-z ]/i.test(name.trim()), Cont.NAME_VAL],
    ...nameChecks('name'),
    ['name', ({name}) => isSame(name, customerName), Cont.NAME_CUST_VAL],
    ['nomineeDob', ({nomineeDob}) => !nomineeDob, Cont.DOB_VAL],
    ['nomineeRelation', ({nomineeRelation}) => !nomineeRelation, Cont.RELATION_VAL],
    ['nomineePincode', ({nomineePincode}) => nomineePincode.length !== PIN_LENGTH, Cont.PIN_VAL],
    ['nomineeAdd', ({nomineeAdd}) => nomineeAdd.length < SHORTEST, Cont.ADD_VAL],
  ];
  // For an adult, whatever the guardian's fields still hold is not checked.
  if (!isMinor(values.nomineeDob)) return nominee;
  return [
    ...nominee,
    ['gaurdianName', ({gaurdianName}) => gaurdianName.length < SHORTEST, Cont.GUARDIAN_NAME_MIN_VAL],
    [
      'gaurdianName',
      ({gaurdianName}) =>
        !/^[a-z]+( +[a-z]+)*$/i.test(gaurdianName.trim()) || !/[a-z]{3}/i.test(gaurdianName),
      Cont.NAME_LEN_VAL,
    ],
    ...nameChecks('gaurdianName'),
    ['gaurdianName', ({gaurdianName}) => isSame(gaurdianName, customerName), Cont.GUARDIAN_CUST_VAL],
    ['gaurdianName', ({gaurdianName, name}) => isSame(gaurdianName, name), Cont.GUARDIAN_NOMINEE_VAL],
    ['gaurdianRelation', ({gaurdianRelation}) => !gaurdianRelation, Cont.RELATION_VAL],
    ['gaurdianDob', ({gaurdianDob}) => !gaurdianDob, Cont.DOB_VAL],
    ['gaurdianAdd', ({gaurdianAdd}) => gaurdianAdd.length < SHORTEST, Cont.ADD_VAL],
    ['gaurdianPin', ({gaurdianPin}) => gaurdianPin.length !== PIN_LENGTH, Cont.GUARDIAN_PIN_MIN_VAL],
  ];
}
