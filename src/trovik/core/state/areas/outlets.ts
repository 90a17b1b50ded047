// Outlets.
import {key} from '../key';

/** An outlet in a list. */
export interface OutletRow {
  /** Its mobile number. */
  id: string;
  name: string;
  /** "RET" for a retailer, "MER" for a merchant, or another kind. */
  outletType: string;
}

export interface MerchantProfile {
  individualDetails?: {
    shopName?: string;
    name?: string;
    mobileNo?: string;
    onboardingType?: string;
    circle?: string;
    availableBalance?: string;
    eligibleForRekyc?: boolean;
    eligibleForUpgrade?: boolean;
  } | null;
  accountDetails?: {category?: string; status?: string; activationDate?: string} | null;
  settlementDetails?: {accountNo?: string; ifsc?: string} | null;
}

/** One outlet. A merchant has a profile in `data`; others have the other members. */
export interface OutletRecord {
  outletNumber?: string;
  outletName?: string;
  address?: {addressLine1?: string; addressLine2?: string} | null;
  distance?: string;
  data?: MerchantProfile | null;
}

export interface OutletSection {
  /** The chosen tab. 0: all outlets. 1: the search. */
  selected: number;
  search: boolean;
  outletDataTable: boolean;
  searchDataTable: boolean;
  showSearchButton: boolean;
  mobileNo: string;
  outletData: OutletRow[];
  /** The page of `outletData`, counted from 0. */
  page: number;
  searchOutletData: OutletRow[];
  /** The outlet that was opened last. */
  outletDetails: OutletRecord;
  totalPageCount: number;
  /** The text of the search. */
  name?: string;
  merchantNatlId?: string;
}

export const outlets = {
  outletSection: key('setOutletSection', 'OUTLET_SECTION', {
    selected: 0,
    search: false,
    outletDataTable: true,
    searchDataTable: false,
    showSearchButton: true,
    mobileNo: '',
    outletData: [],
    page: 0,
    searchOutletData: [],
    outletDetails: [],
    totalPageCount: 0,
  } as OutletSection),
};
