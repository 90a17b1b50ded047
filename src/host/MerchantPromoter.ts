// Journeys of the merchant host: each opens a flow of its own over the app.
import {NativeModules} from 'react-native';
import {onHostEvent} from './events';

type Token = string | undefined;

export const navigateEnvSetUP = (environment: string): void =>
  NativeModules.MerchantPromoter.navigateEnvSetUP(environment);

export const navigateToSoundbox = (
  mobileNo: string,
  token: Token,
  userName: string,
  latitude: string,
  longitude: string,
): void => NativeModules.MerchantPromoter.navigateToSoundbox(mobileNo, token, userName, latitude, longitude);

export const navigateToOnBoard = (mobileNo: string, token: Token, bType: string): void =>
  NativeModules.MerchantPromoter.navigateToOnBoard(mobileNo, token, bType);

export const navigateEditMerchantProfile = (mobileNo: string, token: Token): void =>
  NativeModules.MerchantPromoter.navigateEditMerchantProfile(mobileNo, token);

export const navigateUpgradeMerchantProfile = (mobileNo: string, token: Token, bType: string): void =>
  NativeModules.MerchantPromoter.navigateUpgradeMerchantProfile(mobileNo, token, bType);

export const navigateEngageMerchant = (mobileNo: string, token: Token, bType: string): void =>
  NativeModules.MerchantPromoter.navigateEngageMerchant(mobileNo, token, bType);

export const navigateToVerifyDetails = (mobileNo: string, token: Token, bType: string): void =>
  NativeModules.MerchantPromoter.navigateToVerifyDetails(mobileNo, token, bType);

export const navigateToLinkQR = (mobileNo: string, token: Token): void =>
  NativeModules.MerchantPromoter.navigateToLinkQR(mobileNo, token);

export const navigateToMarkAttendance = (mobileNo: string, token: Token): void =>
  NativeModules.MerchantPromoter.navigateToMarkAttendance(mobileNo, token);

export const navigateToStatusQR = (mobileNo: string, token: Token): void =>
  NativeModules.MerchantPromoter.navigateToStatusQR(mobileNo, token);

export const navigateToMerchantBusinessSummary = (mobileNo: string, token: Token): void =>
  NativeModules.MerchantPromoter.navigateToMerchantBusinessSummary(mobileNo, token);

/** The host asks the app to sign the user out. */
export const onLogout = (listener: () => void) => onHostEvent('logout', listener);
