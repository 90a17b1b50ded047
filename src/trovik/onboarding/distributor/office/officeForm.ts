/*
 * Defines the blank office, the inputs drawn for it and the checks it must pass before it is
 * saved. The type is derived from the blank value, so a key added there can at once be named in
 * both lists. PIN code, city and state belong to the value but to neither list, because a place
 * lookup or a saved record fills them.
 */
import type {FieldSpec} from '@/trovik/onboarding/common/form/FormField';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {FieldLengthLimits} from '@/trovik/onboarding/common/widgets/FieldLengthLimits';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

/**
 * Also the pattern by which `fromSaved` reads a stored record. An empty string means "not
 * entered", and the checks below rely on that.
 */
export const blankOffice = {
  officeName: '',
  officeDisplayName: '',
  landMark: '',
  district: '',
  pincode: '',
  officeAddress1: '',
  officeAddress2: '',
  state: '',
  city: '',
};

export type Office = typeof blankOffice;

const {MAX_200, MAX_125, MAX_35} = FieldLengthLimits;

/**
 * The looked-up address is cut to MAX_125 before it goes into `officeAddress2`, so that limit and
 * the one here must change together.
 */
export const officeFields: FieldSpec<Office>[] = [
  {name: 'officeName', label: text.OFFICE_NAME, required: true, maxLength: MAX_200},
  {
    name: 'officeDisplayName',
    label: text.OFFICE_DISPLAY_NAME,
    required: true,
    maxLength: MAX_200,
    errorOf: 'officeName',
  },
  {name: 'officeAddress1', label: text.OFFICE_ADDRESS_1, required: true, maxLength: MAX_125},
  {name: 'officeAddress2', label: text.OFFICE_ADDRESS_2, required: true, maxLength: MAX_125},
  {name: 'landMark', label: text.OFFICE_LANDMARK, required: true, maxLength: MAX_125},
  {name: 'district', label: text.DISTRICT, required: true, maxLength: MAX_35},
];

/** Unlike `filled`, this check also accepts a text that has nothing but blanks. */
const entered = (name: keyof Office, message: string): Check<Office> => [
  name,
  office => !office[name],
  message,
];

/**
 * The test in an entry is true for the bad case: '' gives true and brings up the message. Both
 * address lines share one message.
 */
export const officeChecks = [
  entered('officeName', text.ENTER_OFFICE_NAME),
  entered('officeAddress1', text.ENTER_FULL_OFFICE_ADDRESS),
  entered('officeAddress2', text.ENTER_FULL_OFFICE_ADDRESS),
  entered('landMark', text.ENTER_LANDMARK),
  entered('district', text.ENTER_DISTRICT),
];
