import {isEmpty, panCardValidation, regexAvoidSpecialChar} from '@/trovik/core/validators';
import {chosen, filled} from '@/trovik/onboarding/common/form/checks';
import type {FieldSpec} from '@/trovik/onboarding/common/form/FormField';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

export const blankPoi = {
  pinCode: '',
  /** The Indian state in which the PIN code is. */
  onboardingState: '',
  pan: '',
  fullName: '',
  fatherName: '',
  dateOfBirth: '',
  turnover: '',
  turnoverCode: '' as string | number,
  gstNumber: '',
};

export type PoiValues = typeof blankPoi;

export const isGstMandatory = (turnoverCode: PoiValues['turnoverCode']) => Number(turnoverCode) >= 3;

const name = {required: true, maxLength: 50, filter: regexAvoidSpecialChar, keepsError: true};

export const panFields: FieldSpec<PoiValues>[] = [
  {
    name: 'pan',
    label: text.PAN,
    required: true,
    maxLength: 10,
    autoCapitalize: 'characters',
    filter: pan => pan.toUpperCase(),
  },
  {name: 'fullName', label: text.DIST_FULL_NAME, ...name},
  {name: 'fatherName', label: text.FATHERS_NAME, ...name},
];

export const poiChecks: Check<PoiValues>[] = [
  filled('pan', text.ENTER_PAN_CARD_LABLE),
  ['pan', ({pan}) => !panCardValidation(pan), text.ENTER_VALID_PAN_CARD_LABLE],
  filled('fullName', text.ENTER_FULL_NAME),
  filled('fatherName', text.ENTER_FATHERS_NAME),
  filled('dateOfBirth', text.ENTER_DATE_OF_BIRTH),
  chosen('turnover', text.SELECT_ANNUAL_TURNOVER),
  [
    'gstNumber',
    ({turnoverCode, gstNumber}) => isGstMandatory(turnoverCode) && isEmpty(gstNumber),
    text.ENTER_GST_LABLE,
  ],
];
