// The merchant app, as the host of bill payment and self-service.
import {settings} from '../../../src/settings';
import {bodyKeys} from '../../bank/bodyKeys';
import {askBank} from './networkBridge';

const MERCHANT = '9000000201';

export const merchantHost = {
  'RNNetworkBridge.createBankRequest': askBank,

  'RNVTMUtilityBridge.getCurrentAccountParams': {
    accessToken: 'sandbox-access',
    feSessionId: 'sandbox-session',
    merchantMsisdn: MERCHANT,
  },
  'RNVTMUtilityBridge.getCurrentAccountKeys': {
    caKeyProd: 'sandbox',
    caKeySit: 'sandbox',
    ...bodyKeys,
  },
  'RNVTMUtilityBridge.getbankUtilitiesParams': {sessionToken: 'sandbox-token', merchantMsisdn: MERCHANT},
  'RNVTMUtilityBridge.getBankUtilitiesAdditionParameter': {
    isOldFlow: '0',
    customerId: MERCHANT,
    feSessionId: 'sandbox-session',
  },
  'RNVTMUtilityBridge.getFessionId': {feSessionId: 'sandbox-session'},
  'RNVTMUtilityBridge.getBbpsKeys': {bbpsTxnSaltSit: 'sandbox-test-salt', bbpsTxnSaltProd: 'sandbox-salt'},
  'RNVTMUtilityBridge.trackFirebaseEvents': undefined,
  'RNVTMUtilityBridge.trackNetCoreEvents': undefined,
  'RNVTMUtilityBridge.saveProfileData': undefined,
  'RNVTMUtilityBridge.goToEditProfile': undefined,
  'RNVTMUtilityBridge.goToUpgradeProfile': undefined,
  'RNVTMUtilityBridge.goToAmountScreen': undefined,
  'RNVTMUtilityBridge.fetchBillNative': undefined,

  'RNUtils.isDebuggable': () => settings.debug,
  'RNUtils.finishActivity': undefined,
  'RNUtils.openWebView': undefined,
  'RNUtils.openUrlWith': undefined,
  'RNUtils.saveBooleanPref': undefined,
  'RNUtils.showMessageOnSnackBar': undefined,
  'RNUtils.getRemoteString': '',
  'RNUtils.getBooleanPref': (_key: string, otherwise: boolean) => otherwise,
};
