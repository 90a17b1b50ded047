// Current-account onboarding.
import {key} from '../key';

/** One consent, as the bank's content service words it. */
export interface ConsentRecord {
  consentId: string;
  consentText: string;
  /** "Checkbox" or "Radio". */
  buttonType: string;
  isMandatory?: string;
  consentError?: string;
}

/** By consent id: ticked or "Yes". A consent that wasn't touched has no entry. */
export type ConsentAnswers = Readonly<Record<string, boolean>>;

type Texts<Name extends string> = {[Field in Name]?: string | null};

/** The customer as the Aadhaar e-KYC tells. */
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

export const currentAccount = {
  caLogin: key('saveCALogin', 'CA_LOGIN', '' as unknown),
  caUserDetail: key('caUserDetail', 'CA_USER_DETAIL', '' as unknown),
  caOkPopup: key('showOkPopup', 'CA_OK_POPUP', false),
  caAppId: key('saveCaAppID', 'CA_APP_ID', ''),
  caOnbFlowFlags: key('caOnbFlowFlags', 'CA_ONB_FLOW_FLAGS', {
    caSolePropFlag: false,
    caChargingFlag: false,
    caChargingBeforeAuaFlag: false,
    caIndividualValidateFlag: false,
    caIndividualFlag: false,
  }),
  caVerificationExhaust: key('caVerificationExhaust', 'CA_VERIFICATION_EXHAUST', false),
  caIsValidMerchant: key('caIsValidMerchant', 'CA_IS_VALID_MERCHANT', false),
  caIsValidPpimts: key('caIsValidPpimts', 'CA_IS_PPI_MTS_CUSTOMER', false),
  caConsentPrismicRecord: key('caConsentPrismicRecord', 'CA_CONSENT_PRISMIC_VAL', '' as unknown),
  caErrorPrismicRecord: key('caErrorPrismicRecord', 'CA_ERROR_PRISMIC_VAL', '' as unknown),
  caPinCodeDetails: key('caPinCodeDetails', 'CA_PINCODE_DETAIL', {} as object),
  caPanRecords: key('savePanRecords', 'CA_PAN_RECORDS', '' as unknown),
  caAadhaarRecords: key('saveAadhaarRecords', 'CA_AADHAAR_RECORDS', '' as unknown),
  caAadhaardocNumber: key('saveAadharDoc', 'CA_SAVE_AADHAAR_DOC_NUMBER', ''),
  caBiometricKUA: key('saveCABiometricKUA', 'CA_BIOMETRIC_KUA', '' as KuaDetails | ''),
  caBiometricPAN: key('saveCABiometricPAN', 'CA_BIOMETRIC_PAN', '' as PanDetails | ''),
  caSubScriptionDetails: key('caSubScriptionDetails', 'CA_SUBCRIPTION_DETAILS', '' as unknown),
};
