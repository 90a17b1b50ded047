// The merchant's host: its session, keys and own screens. It serves self-service too.
import {NativeModules} from 'react-native';
import {askHost} from './askHost';
import type {Payload} from './bankRequest';

export interface CaUserDetail {
  accessToken: string;
  feSessionId: string;
  merchantMsisdn: string;
}

export interface CaKeySet {
  caKeyProd: string;
  caKeySit: string;
  caCharsKey: string;
  caPublicKey: string;
}

export interface BankUtilitiesParams extends Payload {
  sessionToken?: string;
  merchantMsisdn?: string;
}

interface BankUtilitiesAdditionParameter extends Payload {
  /** "1": the host's own screens take the payment. */
  isOldFlow?: string;
  feSessionId?: string;
}

export const getCurrentAccountParams = () =>
  askHost<CaUserDetail>(answer => NativeModules.RNVTMUtilityBridge.getCurrentAccountParams(answer));

export const getCurrentAccountKeys = () =>
  askHost<CaKeySet>(answer => NativeModules.RNVTMUtilityBridge.getCurrentAccountKeys(answer));

export const getFessionId = () =>
  askHost<{feSessionId?: string}>(answer => NativeModules.RNVTMUtilityBridge.getFessionId(answer));

export const getBbpsKeys = () =>
  askHost<{bbpsTxnSaltSit: string; bbpsTxnSaltProd: string}>(answer =>
    NativeModules.RNVTMUtilityBridge.getBbpsKeys(answer),
  );

// These two have no time limit, since most screens don't wait for them. A screen that does passes them to `askHost`.

export const getbankUtilitiesParams = (answer: (record: BankUtilitiesParams) => void): void =>
  NativeModules.RNVTMUtilityBridge.getbankUtilitiesParams(answer);

export const getBankUtilitiesAdditionParameter = (
  answer: (record: BankUtilitiesAdditionParameter) => void,
): void => NativeModules.RNVTMUtilityBridge.getBankUtilitiesAdditionParameter(answer);

export const trackFirebaseEvents = (name: string, parameters: Payload | null = null): void =>
  NativeModules.RNVTMUtilityBridge.trackFirebaseEvents(name, parameters);

export const goToAmountScreen = (payload: Payload): void =>
  NativeModules.RNVTMUtilityBridge.goToAmountScreen(payload);

export const fetchBillNative = (payload: Payload): void =>
  NativeModules.RNVTMUtilityBridge.fetchBillNative(payload);

/** Tells the host about the agent, for its own bill-payment screens. `location` is "latitude,longitude". */
export const saveProfileData = (name: string, pinCode: string, agentId: string, location: string): void =>
  NativeModules.RNVTMUtilityBridge.saveProfileData(name, pinCode, agentId, location);

export const goToEditProfile = (): void => NativeModules.RNVTMUtilityBridge.goToEditProfile();

export const goToUpgradeProfile = (): void => NativeModules.RNVTMUtilityBridge.goToUpgradeProfile();

export const trackNetCoreEvents = (category: string, action: string): void =>
  NativeModules.RNVTMUtilityBridge.trackNetCoreEvents(category, action);
