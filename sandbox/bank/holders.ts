// The two holders of a current account, and what the bank remembers of them.

import type {Beneficiary} from '@/currentaccount/payees/payeeRequests';
import type {CustomerProfile} from '@/currentaccount/state/customerProfile';
import type {CaUserDetail} from '@/host/RNVTMUtilityBridge';
import type {BankRequest} from './request';
import {remember, type Session} from './session';

/**
 * Two switches are independent of the data beside them: `profileFails` may be set although
 * `profile` is filled in, and a missing `sweepBalance` differs from a balance of 0. `holderOf`
 * finds a holder by `session.accessToken` alone, so two holders must not share a token.
 */
export interface Holder {
  /** What the host hands over for this holder. */
  session: CaUserDetail;
  /**
   * Kept per holder, although both start with `PASSCODE`, so one can differ from the other.
   */
  passcode: string;
  profile: CustomerProfile;
  /** The dashboard's request for the profile fails. */
  profileFails?: boolean;
  /** Missing: the holder has no sweep account. */
  sweepBalance?: number;
  /**
   * `useCaseId` is added to the app's own type. In the data below, a P2P entry has just a mobile
   * number, while the P2B one also has a bank name, an account number and an IFSC.
   */
  beneficiaries: (Beneficiary & {useCaseId: string})[];
}

export const PASSCODE = '1234';

/**
 * The balance is a string without padding, such as '820' or '134567.5', whereas `sweepBalance` is
 * a number. The wallet in `meera` is written out by hand because it has another product code and
 * no balance.
 */
const currentAccount = (accountNumber: string, availableBalance: string) => ({
  product: {code: '1300', description: 'Business Current Account'},
  accountNumber,
  balance: {availableBalance},
});

/**
 * Used as it is for the local address, and spread into the permanent one, which replaces `line1`,
 * adds `line3` and keeps the rest, including the 'NA' of `line2`.
 */
const shop = {line1: '14 Station Road', line2: 'NA', city: 'Agra', state: 'Uttar Pradesh', zip: '282001'};

export const meera: Holder = {
  session: {accessToken: 'sandbox-access', feSessionId: 'sandbox-session', merchantMsisdn: '9000000201'},
  passcode: PASSCODE,
  profile: {
    name: {firstName: 'meera', lastName: 'Nair', fullName: 'Meera Nair'},
    custId: '70012345',
    natlId: '9000000201',
    accountList: [
      {product: {code: '1100', description: 'Wallet'}, accountNumber: '9000000201'},
      currentAccount('1300000201', '134567.5'),
    ],
    pan: 'ABCPN1234D',
    mobileNumberMap: {PRIMARY: '9000000201'},
    emailAddressMAp: {PRIMARY: 'meera@nair-stores.example.in'},
    addressMap: {
      permanentAddress: {...shop, line1: '7 Temple Lane', line3: 'Civil Lines'},
      localAddress: shop,
    },
    nominee: {
      nomineeName: 'Arun Nair',
      nomineeAddress1: '7 Temple Lane',
      nomineeAddress2: 'NA',
      nomineeCity: 'Agra',
    },
  },
  sweepBalance: 520340.75,
  beneficiaries: [
    {
      useCaseId: 'P2P',
      beneficiaryId: 'B1',
      beneficiaryName: 'Ravi Kumar',
      beneficiaryMobileNumber: '9811100001',
    },
    {
      useCaseId: 'P2P',
      beneficiaryId: 'B2',
      beneficiaryName: 'Lakshmi Dairy',
      beneficiaryMobileNumber: '9811100002',
    },
    {
      useCaseId: 'P2B',
      beneficiaryId: 'B3',
      beneficiaryName: 'Shree Ganesh Wholesale Traders',
      beneficiaryMobileNumber: '9811100003',
      beneficiaryBankName: 'Narmada Valley Bank',
      beneficiaryAccountNumber: '501002003004',
      beneficiaryIfsc: 'NRMV0001201',
    },
  ],
};

/**
 * The sparse counterpart of `meera`: no last name, PAN, addresses, nominee, sweep account or
 * beneficiaries, so the optional parts are absent here.
 */
export const imran: Holder = {
  session: {accessToken: 'second-access', feSessionId: 'second-session', merchantMsisdn: '9000000202'},
  passcode: PASSCODE,
  profile: {
    name: {firstName: 'Imran', fullName: 'Imran'},
    custId: '70054321',
    natlId: '9000000202',
    accountList: [currentAccount('1300000202', '820')],
  },
  profileFails: true,
  beneficiaries: [],
};

/**
 * The JSON round trip makes a deep copy each time the function runs, so changes to a copied holder
 * don't reach `meera` and `imran`. It works because they hold plain data: a Date would come back
 * as a string, and an undefined field would vanish.
 */
const holdersOf = remember('holders', (): Holder[] => JSON.parse(JSON.stringify([meera, imran])));

/** The holder whose token the request carries. */
export const holderOf = ({headers}: BankRequest, session: Session) =>
  holdersOf(session).find(holder => holder.session.accessToken === headers['x-access-token']);
