import type {startRoutes} from '@/trovik/onboarding/currentaccount/routes';
import {APPLICANTS} from '../../bank/numbers';
import {afterCaOtp, afterDocumentCheck, afterDocuments, afterEkyc, afterLogin} from '../caStages';
import type {Scenes} from '../scene';

const NEW = APPLICANTS.new;

export const currentAccount: Scenes<typeof startRoutes> = {
  FeaturePage: {},
  Login: {},
  LoginConsent: {...afterLogin(NEW), params: {mobileNumber: NEW, existingAccountType: 'SBA'}},
  VerifyOtp: {...afterLogin(NEW), params: {mobileNumber: NEW}},
  DocumentScreen: {...afterCaOtp(NEW), params: {mobileNumber: NEW}},
  PanAadharCheck: afterDocuments(APPLICANTS.askedForNameAndBirthDate),
  BiometricCapture: afterDocumentCheck(NEW),
  'BiometricCapture:no number': afterDocumentCheck(APPLICANTS.withoutVaultNumber),
  FinalBiometric: afterEkyc(NEW),
  'FinalBiometric:refund': afterEkyc(APPLICANTS.refundedAfterFourTries),
  FailureScreen: {...afterLogin(NEW), params: {parseError: '134'}},
  'FailureScreen:link': {...afterLogin(NEW), params: {parseError: 'LINKED_PROD', mobileNo: '******0401'}},
};
