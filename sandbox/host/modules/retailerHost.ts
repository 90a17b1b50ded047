// The retailer app, as the host of bill payment.
import {settings} from '@/settings';
import {kestrova} from './kestrova';
import {askBank} from './networkBridge';

/**
 * The isOldFlow of "0" leaves the payment to the app's screens; "1" would mean that the host's own
 * take it.
 */
export const retailerRecord = {
  customerId: '9000000101',
  feSessionId: 'sandbox-session',
  agentId: 'AGENT0001',
  geoCode: '28.6139,77.2090',
  postalCode: '110001',
  retailerBalance: '12,450.00',
  terminalId: '',
  isOldFlow: '0',
};

/**
 * Shares askBank with the merchant's host, so both get the same replies and failures. The keys
 * need their own module names, because both hosts are spread into one table, where equal keys
 * would overwrite each other. getIsProduction is the reverse of the merchant's isDebuggable: debug
 * true gives production false.
 */
export const retailerHost = {
  'RNNetworkBridgeRetailer.createBankRequest': askBank,

  'RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter': retailerRecord,
  'RNVTMUtilityBridgeRetailer.getIsProduction': () => ({production: !settings.debug}),
  'RNVTMUtilityBridgeRetailer.aesGcmEncrypt': kestrova['kestrova.gcmEncrypt'],
  'RNVTMUtilityBridgeRetailer.goToAmountScreen': undefined,
  'RNVTMUtilityBridgeRetailer.fetchBillNative': undefined,
  'RNVTMUtilityBridgeRetailer.openNewWebView': undefined,
  'RNVTMUtilityBridgeRetailer.saveProfileData': undefined,
  'RNVTMUtilityBridgeRetailer.goToEditProfile': undefined,
  'RNVTMUtilityBridgeRetailer.setToken': undefined,
  'RNVTMUtilityBridgeRetailer.openPaymentResultScreen': undefined,

  'RNUtilsRetailer.finishActivity': undefined,
  'RNFirebaseAnalyticsBridge.logEvent': undefined,
};
