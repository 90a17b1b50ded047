// The retailer's host: its session, encryption and own screens.
import {NativeModules} from 'react-native';
import {askHost} from './askHost';
import type {Payload} from './bankRequest';
import type {EncryptedPayload} from './kestrova';

export interface BankUtilitiesAdditionParameter extends Payload {
  /** The agent's mobile number. */
  customerId?: string;
  feSessionId?: string;
  agentId?: string;
  geoCode?: string;
  postalCode?: string;
  retailerBalance?: string;
  /** Only an agent who is registered for bill payment has one. */
  terminalId?: string;
  /** "1": the host's own screens take the payment. */
  isOldFlow?: string;
}

/** Has no time limit, since most screens don't wait for it. A screen that does passes it to `askHost`. */
export const getBankUtilitiesAdditionParameter = (
  answer: (record: BankUtilitiesAdditionParameter) => void,
): void => NativeModules.RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter(answer);

export const getIsProduction = () =>
  askHost<{production: boolean}>(answer => NativeModules.RNVTMUtilityBridgeRetailer.getIsProduction(answer));

export const aesGcmEncrypt = (text: string) =>
  askHost<EncryptedPayload>(answer => NativeModules.RNVTMUtilityBridgeRetailer.aesGcmEncrypt(text, answer));

export const goToAmountScreen = (payload: Payload): void =>
  NativeModules.RNVTMUtilityBridgeRetailer.goToAmountScreen(payload);

export const fetchBillNative = (payload: Payload): void =>
  NativeModules.RNVTMUtilityBridgeRetailer.fetchBillNative(payload);

/** Opens the bank's payment page. */
export const openNewWebView = (address: string): void =>
  NativeModules.RNVTMUtilityBridgeRetailer.openNewWebView(address, {isPaymentChannelTwoPointOne: true});

export const setToken = (token: string): void =>
  NativeModules.RNVTMUtilityBridgeRetailer.setToken(String(token));

export const openPaymentResultScreen = (reply: object, request: Payload): void =>
  NativeModules.RNVTMUtilityBridgeRetailer.openPaymentResultScreen(reply, request);

/** Tells the host about the agent, for its own bill-payment screens. `location` is "latitude,longitude". */
export const saveProfileData = (name: string, pinCode: string, agentId: string, location: string): void =>
  NativeModules.RNVTMUtilityBridgeRetailer.saveProfileData(name, pinCode, agentId, location);

export const goToEditProfile = (): void => NativeModules.RNVTMUtilityBridgeRetailer.goToEditProfile();
