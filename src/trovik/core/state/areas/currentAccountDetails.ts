// What the steps between the e-KYC and the review of a current account have saved.
import {key} from '../key';
import type {ConsentAnswers, ConsentRecord} from './currentAccount';

export type OnboardingType = 'soleProp' | 'individual';

export interface ProfileAnswers {
  fatherName: string;
  educationalLevel: string;
  maritalStatus: string;
}

export interface BusinessDocumentRecord {
  docType: string;
  docNumber: string;
}

export interface CorrAddressBody {
  state: string;
  city: string;
  zip: string;
  /** The shop's address. */
  line1: string;
  /** Where the agent was at the customer's login. */
  line2: string;
  /** The landmark. */
  line3: string;
  district: string;
}

export interface BusinessProfile {
  firmName: string;
  natureOfBusiness: string;
  annualIncome: string;
  netWorth: string;
  occupation: string;
  sourceOfFunds: string;
  transactionType: string;
  annualTurnover: string;
  expectedCreditAndDebit: string;
  officeOwnership: string;
  yearsInBusiness: string;
  emailId?: string;
}

export interface BusinessDetailsRecord extends BusinessProfile {
  /** The options of the step. The edit screen offers the same. */
  natureOfBusinessList: string[];
}

const noAnswers: ConsentAnswers = {};

export const currentAccountDetails = {
  caCustomerId: key('caCustomerId', 'CA_CUSTOMER_ID', ''),
  /** The kind of account that the customer holds already and that will be closed: "SBA", "LKY", "FKY". */
  existingAccountDetails: key('existingAccountDetails', 'EXISTING_ACC_DETAILS_SAVED', ''),
  isFastagLinked: key('isFastagLinked', 'CA_FAST_TAG_LINKED', false),
  /** The customer's merchant profile has a different name. Once this is known, the bank isn't asked again. */
  caIsMerchantMismatched: key('caIsMerchantMismatched', 'CA_IS_MERCHANT_MISMATCHED', false),
  basicsDetails: key(
    'basicsDetailsSaved',
    'BASICS_DETAILS_SAVED',
    null as {saveCustomerDetailsReduxBody: ProfileAnswers} | null,
  ),
  basicDetailsConsentData: key(
    'basicDetailsConsentData',
    'BASICDETAILS_CONSENT_PRISMIC_VAL',
    [] as readonly ConsentRecord[],
  ),
  caBasicCheckConsent: key('caBasicCheckConsent', 'CA_BASIC_CHECKBOX_CONSENT', noAnswers),
  caBasicRadioConsent: key('caBasicRadioConsent', 'CA_BASIC_RADIO_CONSENT', noAnswers),

  caOnbType: key('caOnbType', 'CA_ONB_TYPE', '' as OnboardingType | ''),
  caBusinessDocument: key('caBusinessDocument', 'CA_BUSINESS_DOCUMENT', [] as BusinessDocumentRecord[]),

  corrAddressSaved: key(
    'corrAddressSaved',
    'CORR_ADDRESS_DETAIL',
    {} as {saveCorrAddressReduxBody?: CorrAddressBody},
  ),
  caCorrAddCheckConsent: key('caCorrAddCheckConsent', 'CA_CORR_ADDRESS_CHECKBOX_CONSENT', noAnswers),
  caCorrAddressRadioConsent: key('caCorrAddressRadioConsent', 'CA_CORR_ADDRESS_RADIO_CONSENT', noAnswers),

  businessDetails: key(
    'businessDetailsSaved',
    'BUSINESS_DETAILS_SAVED',
    null as BusinessDetailsRecord | null,
  ),
  caBusinessCheckConsent: key('caBusinessCheckConsent', 'CA_BUSINESS_CHECKBOX_CONSENT', noAnswers),
  caBusinessRadioConsent: key('caBusinessRadioConsent', 'CA_BUSINESS_RADIO_CONSENT', noAnswers),

  /** Whether an edit screen was opened from the review, and leads back there. */
  editReviewFlag: key('editReviewFlag', 'EDIT_REVIEW_FLAG', false),
};
