import type {FieldAppState} from '@/trovik/core/state/state';
import {markRefunded} from '@/trovik/onboarding/currentaccount/fee/shownQrCodes';
import type {lastStepRoutes} from '@/trovik/onboarding/currentaccount/lastStepRoutes';
import {customerIdOf} from '../../bank/caCustomers';
import {appIdOf} from '../../bank/currentAccount/applications';
import {lastStepApplicants} from '../../bank/currentAccount/lastStepApplicants';
import {APPLICANTS} from '../../bank/numbers';
import {afterEkyc} from '../caStages';
import type {Scenes} from '../scene';

/** The app after the nominee step. */
export function afterDetails(mobileNo: string, own?: Partial<FieldAppState>) {
  const {state, prepare} = afterEkyc(mobileNo);
  const details: Partial<FieldAppState> = {
    caCustomerId: customerIdOf(mobileNo),
    caOnbType: 'individual',
    existingAccountDetails: lastStepApplicants[mobileNo]?.heldAccount ?? '',
  };
  return {
    state: {...state, ...details, ...own},
    prepare() {
      // Whatever an earlier scene has shown or paid, here the fee is due.
      markRefunded(appIdOf(mobileNo));
      return prepare();
    },
  };
}

const NO_FEE = APPLICANTS.withoutFee;
const FEE_BEFORE = APPLICANTS.payingFeeFirst;
const FEE_AFTER = APPLICANTS.payingFeeLast;

const soleProprietor: Partial<FieldAppState> = {
  caOnbType: 'soleProp',
  caBusinessDocument: [
    {docType: 'GST', docNumber: '07ABCPS1234K1Z5'},
    {docType: 'UDYAM', docNumber: 'UDYAM-DL-01-1234567'},
  ],
};

export const currentAccountLastSteps: Scenes<typeof lastStepRoutes> = {
  ReviewScreen: afterDetails(NO_FEE),
  'ReviewScreen:fee before': afterDetails(FEE_BEFORE, soleProprietor),
  'ReviewScreen:fee after': afterDetails(FEE_AFTER),
  TncPage: afterDetails(NO_FEE, {...soleProprietor, caIsValidPpimts: true}),
  SubscriptionCharges: afterDetails(FEE_BEFORE),
  ChargesScreen: afterDetails(FEE_BEFORE, soleProprietor),
  PaymentScreen: {...afterDetails(FEE_BEFORE), params: {thresholdFlag: false}},
  'PaymentScreen:refused': {...afterDetails('9000000673'), params: {thresholdFlag: false}},
  SuccessStatus: afterDetails(FEE_AFTER),
  ChargesFailureScreen: {...afterDetails(FEE_BEFORE), params: {status: 'QR_Failure_Error_168'}},
  AccountStatusScreen: afterDetails(NO_FEE),
  SuccessScreen: {...afterDetails(FEE_AFTER), params: {status: 'success'}},
  'SuccessScreen:refused': {...afterDetails(FEE_BEFORE), params: {status: 'CA_SBA_FAILURE'}},
};
