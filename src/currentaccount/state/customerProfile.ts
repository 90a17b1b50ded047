// The holder's record, as the profile service sends it.

import {recordsIn} from '@/shared/asSent';
import {Err} from '../constants/Err';

/** The services send a figure as a number or as a text. */
export type Figure = number | string;

interface Account {
  product?: {code?: string; description?: string};
  accountNumber?: string;
  balance?: {availableBalance?: Figure};
}

export type Address = Partial<Record<'line1' | 'line2' | 'line3' | 'city' | 'state' | 'zip', string>>;

export interface CustomerProfile {
  name?: {firstName?: string; lastName?: string; fullName?: string};
  /** The customer id that the holder sees. */
  custId?: string;
  /** The customer id that the services expect. */
  natlId?: string;
  accountList?: Account[];
  pan?: string;
  mobileNumberMap?: {PRIMARY?: string};
  /** Spelt as in the service's reply. */
  emailAddressMAp?: {PRIMARY?: string};
  addressMap?: {permanentAddress?: Address; localAddress?: Address};
  nominee?: {
    nomineeName?: string;
    nomineeAddress1?: string;
    nomineeAddress2?: string;
    nomineeAddress3?: string;
    nomineeCity?: string;
  };
}

export const currentAccountsOf = (profile?: CustomerProfile) =>
  recordsIn(profile?.accountList).filter(({product}) => product?.code === Err.C_1300);

export const currentAccountOf = (profile?: CustomerProfile) => currentAccountsOf(profile).at(0);
