// What the cards of the two summaries show.
import type {ShopAddress} from '@/trovik/core/state/areas/rekyc';
import {formatDateTime} from '@/trovik/onboarding/common/dates';
import type {SummaryRow} from '@/trovik/onboarding/common/summary/SummaryRows';
import {showGender} from '@/trovik/onboarding/common/summary/showGender';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import type {RetailerProfile, ReviewedShop} from './summaryRequests';

export const profileRows: SummaryRow<RetailerProfile>[] = [
  [[text.FULL_NAME, 'fullName']],
  [[text.FATHERS_NAME, 'fatherName']],
  [
    [text.DATE_OF_BIRTH, ({dob}) => formatDateTime(dob, 'DD/MM/YYYY')],
    [text.GENDER, ({gender}) => showGender(gender)],
  ],
  [[text.EMAIL_ID, 'emailId']],
  [
    [text.PAN_NUMBER, 'panNumber'],
    [text.GST_NUMBER, 'gstNumber'],
  ],
  [
    [text.DIST_LANGUAGE, 'language'],
    [text.EDUCATION_QUALIFICATION, 'education'],
  ],
  [
    [text.RET_TENURE_OF_SHOP, 'shopTenure'],
    [text.AGRICULTURAL_INCOME, 'agrIncome'],
  ],
  [[text.OTHER_INCOME, 'nonAgrIncome']],
];

const nameRow = [
  [text.SHOP_NAME, 'shopName'],
  [text.NATURE_OF_BUSSINESS, 'natureOfBusiness'],
] satisfies SummaryRow<ReviewedShop>;

const placeRows = [
  [
    [text.LANDMARK, 'landMark'],
    [text.DISTRICT, 'district'],
  ],
  [
    [text.PIN_CODE, 'pinCode'],
    [text.CITY, 'city'],
  ],
  [[text.STATE, 'state']],
] satisfies SummaryRow<ReviewedShop>[];

export const shopRows: SummaryRow<ReviewedShop>[] = [
  nameRow,
  [[text.SHOP_NO, 'shopNumber']],
  [[text.ROAD_STREET, 'street']],
  [[text.AREA_SUB_DIVISION, 'area']],
  ...placeRows,
];

export const shopEditRows: SummaryRow<ShopAddress & {actorName: string}>[] = [
  [[text.NAME, 'actorName']],
  nameRow,
  [[text.SHOP_DISPLAY_NAME, 'shopDisplayName']],
  [[text.TENURE_OF_SHOP, 'tenureOfTheShop']],
  [[text.SHOP_NO, 'addressLine1']],
  [[text.ROAD_STREET, 'addressLine2']],
  [[text.AREA_SUB_DIVISION, 'addressLine3']],
  ...placeRows,
];
