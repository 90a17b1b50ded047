import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import type {IncomeSlab} from '../income/incomeForm';
import {type CustomerDetail, orNA, permanentAddress, type SavedShop} from '../profile/customerDetail';
import type {DetailRow} from '../profile/DetailRows';

/** The bank, too, writes "NA" for a missing value. */
const isGiven = (value: string | null | undefined) => orNA(value) !== 'NA';

const genderOf = ({gender}: CustomerDetail) => (gender == null ? '' : gender === 'M' ? 'Male' : 'Female');

const shopAddress = ({addressLine1, addressLine2}: SavedShop) =>
  [addressLine1, addressLine2].filter(isGiven).join(', ');

function documentRows({panAckNo, panAckDate, pan, gstNo}: CustomerDetail): DetailRow[] {
  const rows: [isShown: boolean, ...DetailRow][] = [
    [isGiven(panAckNo), text.ACKNOWLEDGEMENT_NUMBER, orNA(panAckNo)],
    [isGiven(panAckNo), text.ACKNOWLEDGEMENT_DATE, orNA(panAckDate)],
    [isGiven(pan), text.PAN_NUMBER, orNA(pan)],
    [isGiven(gstNo), text.ENTER_GST_NUMBER, orNA(gstNo)],
  ];
  return rows.flatMap(([isShown, ...row]) => (isShown ? [row] : []));
}

export function personRows(detail?: CustomerDetail, slabs?: IncomeSlab[]): DetailRow[] {
  const describe = (id?: string | null) =>
    slabs?.find(slab => String(slab.incomeSlabId) === String(id))?.incomeSlabDesc;
  return [
    [text.RET_PROFILE_FULL_NAME, detail && orNA(detail.custFullName)],
    ['Care of', detail && orNA(detail.careOf)],
    [text.RET_PROFILE_DOB, detail && orNA(detail.custDob)],
    [text.RET_PROFILE_GENDER, detail && genderOf(detail)],
    [text.RET_PROFILE_FULL_ADDRESS, detail && permanentAddress(detail)],
    [text.AGR_INCOME_LABLE, describe(detail?.agrIncome)],
    [text.OTHER_INCOME_LABLE, describe(detail?.nonAgrIncome)],
    ...documentRows(detail ?? {}),
  ];
}

export function businessRows(detail?: CustomerDetail): DetailRow[] {
  const shop = detail?.shopDetails ?? undefined;
  return [
    [text.RET_LANGUAGE, detail && orNA(detail.language)],
    [text.RET_NATURE_OF_BUSSINESS, detail && orNA(detail.natureOfBusiness)],
    [text.SHOP_NAME, shop && orNA(shop.shopName)],
    [text.RET_TENURE_OF_SHOP, detail && orNA(detail.tentureOfBusiness)],
    ['Shop address', shop && shopAddress(shop)],
    [text.LANDMARK, shop && orNA(shop.landMark)],
    [text.OFFICE_PIN_CODE, shop && orNA(shop.pinCode)],
    [text.CITY, shop && orNA(shop.city)],
    [text.DISTRICT, shop && orNA(shop.district)],
    [text.STATE, shop && orNA(shop.state)],
  ];
}
