import {regexAvoidSpecialChar} from '@/trovik/core/validators';
import {filled} from '@/trovik/onboarding/common/form/checks';
import type {FieldSpec} from '@/trovik/onboarding/common/form/FormField';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {FieldLengthLimits} from '@/trovik/onboarding/common/widgets/FieldLengthLimits';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

export const blankShop = {
  shopName: '',
  addressLine1: '',
  addressLine2: '',
  district: '',
  landMark: '',
  pinCode: '',
  city: '',
  state: '',
};

export type Shop = typeof blankShop;

const maxLength = FieldLengthLimits.MAX_125;

export const shopFields: FieldSpec<Shop>[] = [
  {name: 'shopName', label: 'Shop name*', filter: regexAvoidSpecialChar},
  {name: 'addressLine1', label: 'Shop address line 1*', lines: 3, maxLength},
  {name: 'addressLine2', label: 'Shop address line 2', readOnly: true},
  {name: 'landMark', label: 'Landmark*', lines: 2, maxLength},
  {name: 'pinCode', label: text.OFFICE_PIN_CODE, readOnly: true},
  {name: 'district', label: 'District*', lines: 2, maxLength, filter: regexAvoidSpecialChar},
  {name: 'city', label: text.CITY, readOnly: true},
  {name: 'state', label: text.STATE, readOnly: true},
];

export const shopChecks: Check<Shop>[] = [
  filled('shopName', text.ENTER_SHOP_NAME),
  [
    'shopName',
    ({shopName}) => !shopName.includes(' ') || shopName.length <= 5,
    text.ENTER_VALID_SHOP_NAME_WITH_MINIMUM_TWO_WORDS,
  ],
  filled('addressLine1', text.ENTER_VALID_ADDRESS),
  filled('landMark', text.ENTER_VALID_LANDMARK),
  ['pinCode', ({pinCode}) => !pinCode, text.FETCHING_LOCATION_PIN],
  [
    'district',
    ({district}) => district.replace(/\s/g, '').length < 3,
    text.ENTER_VALID_DISTRICT_WITH_MINIMUM_THREE_CHAR,
  ],
  ['city', ({city}) => !city, text.ENTER_VALID_CITY_NAME],
  ['state', ({state}) => !state, text.ENTER_VALID_STATE_NAME],
];
