import {regexOnlyMobileNumbers} from '@/trovik/core/validators';
import type {FieldSpec} from '@/trovik/onboarding/common/form/FormField';
import type {Check} from '@/trovik/onboarding/common/form/form';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

export const blankLocation = {pincode: '', state: '', circle: '', distNumber: ''};

export type ShopLocation = typeof blankLocation;

export const locationFields = {
  pincode: {name: 'pincode', label: 'Retailer shop area pin code', readOnly: true},
  state: {name: 'state', label: 'Retailer state', readOnly: true},
  distNumber: {
    name: 'distNumber',
    label: OnboardingConst.DISTRIBUTER_MOBILE_NUMBER,
    autoFocus: true,
    keyboardType: 'number-pad',
    maxLength: 10,
    filter: regexOnlyMobileNumbers,
  },
} satisfies Record<string, FieldSpec<ShopLocation>>;

export const locationChecks: Check<ShopLocation>[] = [
  ['pincode', ({pincode}) => pincode.length !== 6, OnboardingConst.FETCHING_LOCATION_PIN],
  ['state', ({state}) => !state, ''],
  ['distNumber', ({distNumber}) => distNumber.length !== 10, MessageConst.ENTER_VALID_DIS_MOBILE_NUMBER],
];
