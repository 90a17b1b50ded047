// The shop form of both flows: its values, and each flow's fields with their checks.
import {regexAvoidSpecialCharExceptCommaSlash} from '@/trovik/core/validators';
import {filled} from '@/trovik/onboarding/common/form/checks';
import type {FieldSpec, TextOf} from '@/trovik/onboarding/common/form/FormField';
import type {Check} from '@/trovik/onboarding/common/form/form';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

/** The values of both flows, under the names with which a re-KYC saves them. */
export const blankDetails = {
  shopName: '',
  shopNumber: '',
  street: '',
  area: '',
  /** The whole address, which is found by the phone's position. */
  addressLine2: '',
  landMark: '',
  pinCode: '',
  district: '',
  city: '',
  state: '',
  /** The id of the photos' PDF, once that is uploaded. */
  fileRequestId: '',
};

export const blankShop = {
  ...blankDetails,
  shopDisplayName: '',
  natureOfBusiness: '',
  natureOfBusinessId: undefined as OptionRow['option'],
  tenureOfShop: '',
  fileName: '',
  /** Why the bank has rejected the photos. */
  rejectReason: '',
};

export type Shop = typeof blankShop;

/** The options of the fields with these names. */
export interface ShopLists {
  natureOfBusiness?: OptionRow[];
  tenureOfShop?: OptionRow[];
}

export interface ShopField extends FieldSpec<Shop> {
  list?: keyof ShopLists;
  /** The error if the field is empty. A field without such an error is optional. */
  missing?: string;
}

const typed = (name: TextOf<Shop>, label: string, missing?: string, maxLength?: number): ShopField => ({
  name,
  label,
  missing,
  maxLength,
  filter: regexAvoidSpecialCharExceptCommaSlash,
});

const picked = (list: keyof ShopLists, label: string, missing: string): ShopField => ({
  name: list,
  list,
  label,
  missing,
});

const shopName = typed('shopName', text.SHOP_NAME, text.ENTER_OFFICE_NAME);
const nature = picked('natureOfBusiness', text.NATURE_OF_BUSSINESS, text.SELECT_NATURE_OF_BUSSINESS);
const addressParts = [
  typed('shopNumber', text.SHOP_NO, text.ENTER_SHOP_NO, 50),
  typed('street', text.ROAD_STREET, text.ENTER_STREET, 50),
  typed('area', text.AREA_SUB_DIVISION, undefined, 25),
  typed('landMark', text.LANDMARK, text.ENTER_LANDMARK, 50),
  typed('district', text.DISTRICT, text.ENTER_DISTRICT, 50),
];
const address: ShopField = {
  name: 'addressLine2',
  label: text.ADDRESS,
  missing: text.ENTER_FULL_OFFICE_ADDRESS,
  readOnly: true,
};

export const rekycFields = [shopName, nature, ...addressParts, address];

export const shopEditFields = [
  shopName,
  typed('shopDisplayName', text.SHOP_DISPLAY_NAME, text.ENTER_SHOP_DISPLAY_NAME),
  nature,
  picked('tenureOfShop', text.TENURE_OF_SHOP, text.SELECT_TENURE_OF_SHOP),
  ...addressParts,
  address,
];

export const checksOf = (fields: ShopField[]): Check<Shop>[] =>
  fields.flatMap(({name, missing}) => (missing ? [filled(name, missing)] : []));
