// Retailers' re-KYC, shop addresses, and the status of applications.
import {key} from '../key';

/** The retailer whose OTP was accepted. */
export interface RetailerRekycData {
  /** The mobile number. */
  customerId: string;
  /** Missing in a shop update. */
  appId?: string;
  authToken: string;
}

/** A shop's new address, as it is sent. */
export interface ShopAddress {
  fileRequestID: string;
  natureOfBusiness: string;
  tenureOfTheShop: string;
  shopName: string;
  shopDisplayName: string;
  /** Shop number, street and area. */
  addressLine1: string;
  addressLine2: string;
  addressLine3: string;
  landMark: string;
  pinCode: string;
  district: string;
  city: string;
  state: string;
  /** The address of the phone's position. */
  autoPopulatedAddress: string;
  fileName: string;
}

export interface StageRow {
  key?: string | null;
  status?: string | number | null;
  /** Why the stage failed or was rejected. */
  discripton?: string | null;
  dateTime?: string | null;
}

export interface RetailerStatusRecord {
  name?: string | null;
  msisdn?: string | null;
  onboardingDate?: string | null;
  onboardingTime?: string | null;
  state?: StageRow[] | null;
}

export const rekyc = {
  retailerRekycData: key(
    'saveRetailerRekycData',
    'SAVE_RETAILER_REKYC_DATA',
    undefined as RetailerRekycData | undefined,
  ),
  shopDetailsData: key('saveShopDetailsData', 'SAVE_SHOP_DETAILS_DATA', {} as Partial<ShopAddress>),
  retOnbStatus: key('getRetOnbStatus', 'RET_ONB_STATUS', [] as RetailerStatusRecord[]),
};
