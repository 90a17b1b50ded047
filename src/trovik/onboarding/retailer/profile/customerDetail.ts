// The retailer's record at the bank. What the bank doesn't know is missing or null.
type Known<Fields extends string> = Partial<Record<Fields, string | null>>;

export type SavedShop = Known<
  'shopName' | 'addressLine1' | 'addressLine2' | 'landMark' | 'pinCode' | 'city' | 'district' | 'state'
>;

type Identity = Known<
  'custFullName' | 'careOf' | 'custDob' | 'gender' | `permAddr${1 | 2 | 3 | 4}` | 'permDistrict'
>;
type Taxes = Known<'agrIncome' | 'nonAgrIncome' | 'pan' | 'gstNo' | 'panAckNo' | 'panAckDate'>;
type Business = Known<'language' | 'natureOfBusiness' | 'tentureOfBusiness' | 'promoterFullName'>;

export interface CustomerDetail extends Identity, Taxes, Business {
  /** A PNG picture in Base64. */
  photo?: string | null;
  shopDetails?: SavedShop | null;
  retChargeTotalAmount?: number | string | null;
}

export const orNA = (value: string | null | undefined) => String(value || 'NA');

export const permanentAddress = ({
  permAddr1,
  permAddr2,
  permAddr3,
  permAddr4,
  permDistrict,
}: CustomerDetail) => [permAddr1, permAddr2, permAddr3, permAddr4, permDistrict].filter(Boolean).join(' ');
