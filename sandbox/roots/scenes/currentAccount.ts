import type {startRoutes} from '@/trovik/onboarding/currentaccount/routes';
import {afterCaOtp, afterDocumentCheck, afterDocuments, afterEkyc, afterLogin} from '../caStages';
import type {Scenes} from '../scene';

const NEW = '9000000401';

export const currentAccount: Scenes<typeof startRoutes> = {
  FeaturePage: {},
  Login: {},
  LoginConsent: {...afterLogin(NEW), params: {mobileNumber: NEW, existingAccountType: 'SBA'}},
  VerifyOtp: {...afterLogin(NEW), params: {mobileNumber: NEW}},
  DocumentScreen: {...afterCaOtp(NEW), params: {mobileNumber: NEW}},
  PanAadharCheck: afterDocuments('9000000415'),
  BiometricCapture: afterDocumentCheck(NEW),
  'BiometricCapture:no number': afterDocumentCheck('9000000422'),
  FinalBiometric: afterEkyc(NEW),
  'FinalBiometric:refund': afterEkyc('9000000426'),
  FailureScreen: {...afterLogin(NEW), params: {parseError: '134'}},
  'FailureScreen:link': {...afterLogin(NEW), params: {parseError: 'LINKED_PROD', mobileNo: '******0401'}},
};
