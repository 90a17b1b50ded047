// The merchant app, as the host of bill payment and self-service.
import {sha512} from '@noble/hashes/sha2.js';
import {settings} from '@/settings';
import {toHex, utf8Of} from '@/shared/ciphers/bytes';
import {bodyKeys} from '../../bank/bodyKeys';
import {meera} from '../../bank/holders';
import {askBank} from './networkBridge';

/**
 * Answered both as merchantMsisdn and as customerId, so the two parameter calls speak of the same
 * merchant.
 */
const MERCHANT = '9000000201';

/**
 * askBank is entered as it is and takes the first five arguments of the bridge's call. The later
 * ones, such as the time limits and the encryption flag, have no effect here. bodyKeys is spread
 * after the two caKey entries, so a member of the same name in it would win. isDebuggable is a
 * function so that settings.debug is read at the call, not on loading. getBooleanPref hands back
 * the caller's own default, as nothing is stored.
 */
export const merchantHost = {
  'RNNetworkBridge.createBankRequest': askBank,

  'RNVTMUtilityBridge.getCurrentAccountParams': meera.session,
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

  'sha512lib.sha512': (text: string) => toHex(sha512(utf8Of(text))),

  'RNUtils.isDebuggable': () => settings.debug,
  'RNUtils.finishActivity': undefined,
  'RNUtils.openWebView': undefined,
  'RNUtils.openUrlWith': undefined,
  'RNUtils.saveBooleanPref': undefined,
  'RNUtils.showMessageOnSnackBar': undefined,
  'RNUtils.getRemoteString': '',
  'RNUtils.getBooleanPref': (_key: string, otherwise: boolean) => otherwise,
};
