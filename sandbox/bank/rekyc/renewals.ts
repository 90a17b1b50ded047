// The retailers who renew their KYC or their shop's address, and how far they are in a session.

import {RENEWALS} from '../numbers';
import {portrait} from '../samplePictures';
import {remember, type Session} from '../session';

/** The steps that are done in the app, in their order, as the dashboard's reply names them. */
export const STEP_FIELDS = [
  'shopDetailState',
  'summaryState',
  'fatcaState',
  'retAuaState',
  'dueDiligState',
  'trovikAuaState',
] as const;

export type StepField = (typeof STEP_FIELDS)[number];

export interface Renewal {
  done: readonly StepField[];
  shopPosition: {latitude: number; longitude: number};
  shop: Record<string, unknown>;
  /** The bank ends the session once the shop has been saved. */
  expires?: boolean;
}

export const profileDetails = {
  fullName: 'Ramesh Gupta',
  fatherName: 'Mahesh Gupta',
  dob: '1979-08-14',
  gender: 'M',
  emailId: 'ramesh@gupta.example',
  panNumber: 'ABCPG4321K',
  gstNumber: '07ABCPG4321K1Z2',
  language: 'Hindi',
  education: 'Class 12',
  shopTenure: 'More than 5 years',
  agrIncome: 'None',
  nonAgrIncome: '₹2.5 lakh to ₹5 lakh',
  photo: portrait,
};

export const savedShop = {
  shopName: 'Gupta General Store',
  natureOfBusiness: '2',
  shopNumber: 'Shop 14, Janpath Market',
  street: 'Janpath Road',
  area: 'Connaught Place',
  addressLine2: '14, Janpath Market, Connaught Place, New Delhi, Delhi 110001, India',
  landMark: 'Opposite the post office',
  pinCode: '110001',
  district: 'New Delhi',
  city: 'New Delhi',
  state: 'Delhi',
};

const withPhotos = {...savedShop, fileRequestId: 'file-saved'};

/** By mobile number. Any other number is like the first. */
export const retailers: Record<string, [about: string, renewal: Partial<Renewal>]> = {
  [RENEWALS.atTheShop]: ['the shop is where the phone is', {}],
  [RENEWALS.awayFromTheShop]: [
    'the shop is elsewhere: "Walk away" takes the agent there',
    {shopPosition: {latitude: 28.62, longitude: 77.209}},
  ],
  [RENEWALS.withRejectedPhotos]: [
    'the shop photos were rejected',
    {shop: {...withPhotos, docStatus: '4005', reason: 'The name of the shop cannot be read in the photos.'}},
  ],
  [RENEWALS.withoutPinCode]: ['the shop was saved without a pin code', {shop: {...withPhotos, pinCode: ''}}],
  [RENEWALS.atDeclarations]: [
    'half-way: the declarations are next',
    {shop: withPhotos, done: STEP_FIELDS.slice(0, 2)},
  ],
  [RENEWALS.finished]: ['the re-KYC is finished', {shop: withPhotos, done: STEP_FIELDS}],
  [RENEWALS.expiringAfterShop]: [
    'the session expires once the shop is saved',
    {shop: withPhotos, expires: true},
  ],
};

const renewalsOf = remember('renewals', (): Record<string, Renewal | undefined> => ({}));

export function renewalOf(mobileNo: string, session: Session): Renewal {
  const renewals = renewalsOf(session);
  renewals[mobileNo] ??= {
    done: [],
    shopPosition: {latitude: 28.6139, longitude: 77.209},
    shop: savedShop,
    ...retailers[mobileNo]?.[1],
  };
  return renewals[mobileNo];
}

/** What the app stores when the OTP of this number is accepted. */
export const admitted = (customerId: string) => ({customerId, authToken: `renewal-${customerId}`});
export const admittedToRekyc = (customerId: string) => ({...admitted(customerId), appId: `RKY${customerId}`});
