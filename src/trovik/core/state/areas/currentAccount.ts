// The opening of a current account.
import type {CurrentAccountKeys} from '@/host/CurrAccModule';
import {key} from '../key';

/** One consent, as the bank's content service words it. */
export interface ConsentRecord {
  consentId: string;
  consentText?: string;
  /** "Checkbox" or "Radio". */
  buttonType: string;
  isMandatory?: string;
  consentError?: string;
  /** Whether the error is shown; in the final declarations from the start. */
  errFlag?: boolean;
}

/** By consent id: ticked or "Yes". A consent that wasn't touched has no entry. */
export type ConsentAnswers = Readonly<Record<string, boolean>>;

type Texts<Name extends string> = {[Field in Name]?: string | null};

/** The customer's data from the Aadhaar e-KYC. */
export type KuaDetails = Texts<
  | 'firstName'
  | 'middleName'
  | 'lastName'
  | 'gender'
  | 'dateOfBirth'
  | 'email'
  | 'photo'
  | 'careOf'
  | 'house'
  | 'street'
  | 'locality'
  | 'landMark'
  | 'addressLine1'
  | 'city'
  | 'district'
  | 'state'
  | 'pinCode'
>;

export type PanDetails = Texts<'dob' | 'fatherName'> & {aadhaarLinked?: boolean};

export interface ErrorContentRecord {
  errorId: string;
  errorMessage: string;
}

/** The server's consents or error texts, by the key of a screen. */
export type ContentGroups<Entry> = Readonly<Partial<Record<string, readonly Entry[]>>>;

/** The customer's session with the onboarding service, which lasts 30 minutes. */
interface CaSession {
  token: string;
  mobileNumber: string;
}

/** The customer whose OTP was accepted. */
interface CaLogin {
  merchantNumber: string;
  encryptedMobile: string;
}

/** Where the agent was at the customer's login. */
export interface PinCodeDetails {
  latitude: number;
  longitude: number;
  officeAddress2?: string;
  address?: string;
  city?: string;
  state?: string;
  pincode?: string;
  district?: string;
  country?: string;
}

/** The plan that the customer has chosen. */
interface SubscriptionDetails {
  subscriptionType: 'Yearly' | 'Monthly';
  /** What is due now: the yearly fee, or the monthly plan's fee for the onboarding. */
  amount: string | number;
  monthlyFee: number | '';
}

/** The data of one customer. It is emptied for the next one. */
export const currentAccountCustomer = {
  caSession: key('saveCaSession', 'CA_SESSION', null as CaSession | null),
  caAppId: key('saveCaAppID', 'CA_APP_ID', ''),
  caOnbFlowFlags: key('caOnbFlowFlags', 'CA_ONB_FLOW_FLAGS', {
    caSolePropFlag: false,
    caChargingFlag: false,
    caChargingBeforeAuaFlag: false,
    caIndividualValidateFlag: false,
    caIndividualFlag: false,
  }),
  caIsValidMerchant: key('caIsValidMerchant', 'CA_IS_VALID_MERCHANT', false),
  caIsValidPpimts: key('caIsValidPpimts', 'CA_IS_PPI_MTS_CUSTOMER', false),
  caLogin: key('saveCALogin', 'CA_LOGIN', null as CaLogin | null),
  /** `panNo` is the PAN's last four characters. */
  caPanRecords: key('savePanRecords', 'CA_PAN_RECORDS', null as {panNo: string; panDocNo: string} | null),
  caAadhaarRecords: key(
    'saveAadhaarRecords',
    'CA_AADHAAR_RECORDS',
    null as {type: 'AADHAAR' | 'VID'; aadharDocNo: string} | null,
  ),
  /** The Aadhaar vault's reference to the number. */
  caAadhaardocNumber: key('saveAadharDoc', 'CA_SAVE_AADHAAR_DOC_NUMBER', ''),
  caBiometricKUA: key('saveCABiometricKUA', 'CA_BIOMETRIC_KUA', null as KuaDetails | null),
  caBiometricPAN: key('saveCABiometricPAN', 'CA_BIOMETRIC_PAN', null as PanDetails | null),
  caVerificationExhaust: key('caVerificationExhaust', 'CA_VERIFICATION_EXHAUST', false),
  caSubScriptionDetails: key(
    'caSubScriptionDetails',
    'CA_SUBCRIPTION_DETAILS',
    null as SubscriptionDetails | null,
  ),
};

export const currentAccount = {
  caUserDetail: key('caUserDetail', 'CA_USER_DETAIL', null as CurrentAccountKeys | null),
  caConsentPrismicRecord: key(
    'caConsentPrismicRecord',
    'CA_CONSENT_PRISMIC_VAL',
    {} as ContentGroups<ConsentRecord>,
  ),
  caErrorPrismicRecord: key(
    'caErrorPrismicRecord',
    'CA_ERROR_PRISMIC_VAL',
    {} as ContentGroups<ErrorContentRecord>,
  ),
  caPinCodeDetails: key('caPinCodeDetails', 'CA_PINCODE_DETAIL', {} as Partial<PinCodeDetails>),
  ...currentAccountCustomer,
};
