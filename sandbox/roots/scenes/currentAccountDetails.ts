import type {FieldAppState} from '@/trovik/core/state/state';
import type {detailRoutes} from '@/trovik/onboarding/currentaccount/detailRoutes';
import {customerIdOf} from '../../bank/caCustomers';
import {consentGroup} from '../../bank/currentAccount/allContents';
import {APPLICANTS} from '../../bank/numbers';
import {afterEkyc} from '../caStages';
import type {Scenes} from '../scene';

export const INDIVIDUAL = APPLICANTS.individual;
export const SOLE_PROPRIETOR = APPLICANTS.withGst;

export function afterProfile(mobileNo: string, own?: Partial<FieldAppState>) {
  const {state, prepare} = afterEkyc(mobileNo);
  const caOnbType = mobileNo === INDIVIDUAL ? 'individual' : 'soleProp';
  return {state: {...state, caCustomerId: customerIdOf(mobileNo), caOnbType, ...own} as const, prepare};
}

/** The app when the review has opened a step for editing. */
export const inEdit = afterProfile(INDIVIDUAL, {
  editReviewFlag: true,
  basicsDetails: {
    saveCustomerDetailsReduxBody: {
      fatherName: 'Mohan Sharma',
      educationalLevel: 'Graduate',
      maritalStatus: 'Married',
    },
  },
  basicDetailsConsentData: consentGroup['ca_consents_new.basic_details_screen'].slice(0, 1),
  caBasicCheckConsent: {'Profile consent': true},
  corrAddressSaved: {
    saveCorrAddressReduxBody: {
      state: 'Delhi',
      city: 'New Delhi',
      zip: '110001',
      line1: 'Shop 14, Central Market',
      line2: '12, Janpath, Connaught Place',
      line3: 'Opposite the bus stand',
      district: '',
    },
  },
  caCorrAddCheckConsent: {'Shop address consent': true},
  businessDetails: {
    firmName: 'Sharma Stores',
    natureOfBusiness: 'others,kite maker',
    annualIncome: 'Up to 1 Lakh',
    netWorth: 'Up to 10 Lakh',
    occupation: 'business',
    sourceOfFunds: 'savings',
    transactionType: 'cash',
    annualTurnover: 'Up to 5 Lakh',
    expectedCreditAndDebit: 'Up to 1 Lakh a month',
    officeOwnership: 'rented',
    yearsInBusiness: '6',
    natureOfBusinessList: ['tailor', 'jeweller', 'others'],
  },
  caBusinessCheckConsent: {'Business consent': true},
});

export const currentAccountDetails: Scenes<typeof detailRoutes> = {
  BasicDetails: afterEkyc(INDIVIDUAL),
  'BasicDetails:sole proprietor': afterEkyc(SOLE_PROPRIETOR),
  'BasicDetails:incomplete': afterEkyc(APPLICANTS.withoutPinCode),
  BusinessDocument: afterProfile(SOLE_PROPRIETOR),
  'BusinessDocument:individual': afterProfile(INDIVIDUAL),
  CorrAddressDetails: afterProfile(APPLICANTS.passingAsIndividual),
  BusinessDetails: afterProfile(INDIVIDUAL),
  NomineeDetails: afterProfile(INDIVIDUAL),
  EditBasicDetails: inEdit,
  EditCorrAddressDetails: inEdit,
  EditBusinessDeatils: inEdit,
};
