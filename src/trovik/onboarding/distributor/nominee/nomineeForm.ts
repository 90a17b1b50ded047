import {isEmpty, regexAvoidSpecialCharExceptDot} from '@/trovik/core/validators';
import {calculateYears, parseDate} from '@/trovik/onboarding/common/dates';
import {filled} from '@/trovik/onboarding/common/form/checks';
import type {FieldSpec} from '@/trovik/onboarding/common/form/FormField';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {FieldLengthLimits} from '@/trovik/onboarding/common/widgets/FieldLengthLimits';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

export const blankNominee = {
  dob: '',
  nomineeName: '',
  nomineeRel: '',
  // These two are not on the screen. They are sent back unchanged.
  guardianName: '',
  guardianDob: '',
  nomineeAddr1: '',
  nomineeAddr2: '',
  nomineeAddr3: '',
  nomineeCity: '',
  nomineeState: '',
  nomineePCode: '',
  nomineeDistrict: '',
};

export type Nominee = typeof blankNominee;

export const PIN_LENGTH = 6;

export const nameField: FieldSpec<Nominee> = {
  name: 'nomineeName',
  label: text.NAME,
  maxLength: FieldLengthLimits.MAX_LENGTH_NOMINEE_NAME,
  filter: regexAvoidSpecialCharExceptDot,
};

const maxLength = FieldLengthLimits.MAX_LENGTH_ADDRESS;

export const addressFields = (onPinEdit: (pin: string) => void): FieldSpec<Nominee>[] => [
  {name: 'nomineeAddr1', label: text.FLAT_NO, maxLength},
  {name: 'nomineeAddr2', label: text.STREET_NO, maxLength},
  {name: 'nomineeAddr3', label: text.LANDMARK, maxLength},
  {name: 'nomineeDistrict', label: text.DISTRICT, maxLength},
  {
    name: 'nomineePCode',
    label: text.PIN_CODE,
    maxLength: PIN_LENGTH,
    keyboardType: 'number-pad',
    onEdit: onPinEdit,
  },
  {name: 'nomineeCity', label: text.CITY, maxLength},
  {name: 'nomineeState', label: text.STATE, maxLength},
];

export const birthDate = (dob: string) => parseDate(dob, text.DATE_FORMAT);

function isMinor({dob}: Nominee): boolean {
  const born = birthDate(dob);
  return !born || calculateYears(born) < 18;
}

export const nomineeChecks: Check<Nominee>[] = [
  filled('nomineeName', text.ENTER_NOMINEE_NAME),
  filled('nomineeRel', text.SELECT_RELATIONSHIP),
  filled('dob', text.ENTER_NOMINEE_DOB),
  ['dob', isMinor, text.ENTER_NOMINEE_DOB_ABOVE_18],
  filled('nomineeAddr1', text.ENTER_FLAT_NUMBER),
  filled('nomineeAddr2', text.ENTER_STREET_NUMBER),
  filled('nomineeAddr3', text.ENTER_LANDMARK),
  filled('nomineeDistrict', text.ENTER_DISTRICT),
  ['nomineePCode', ({nomineePCode: pin}) => isEmpty(pin) || pin.length < PIN_LENGTH, text.ENTER_PINCODE],
  filled('nomineeCity', text.ENTER_CITY),
  filled('nomineeState', text.ENTER_STATE),
];
