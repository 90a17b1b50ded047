import {NativeModules} from 'react-native';
import {askHost} from './askHost';

/** A payload that only the bank can read: the cipher text, and its one-time key, encrypted too. */
export interface EncryptedPayload {
  data: string;
  key: string;
}

export type PromoterKeys = Record<
  | 'PROMOTER_USERNAME'
  | 'PROMOTER_PASSWORD'
  | 'FSE_USERNAME'
  | 'FSE_PASSWORD'
  | 'DOC_USERNAME'
  | 'DOC_PASSWORD',
  string
>;

export const gcmEncrypt = (text: string) =>
  askHost<EncryptedPayload | undefined>(answer => NativeModules.kestrova.gcmEncrypt(text, answer));

export const getPromoterKeys = () =>
  askHost<PromoterKeys>(answer => NativeModules.kestrova.getPromoterKeys(answer));

export const generateUUID = () =>
  askHost<string>((answer, fail) => NativeModules.kestrova.generateUUID(answer, fail));

/** Sets the key that `gcmEncrypt` uses from then on. */
export const setEncryptionKey = (key: string): void => NativeModules.kestrova.setEncryptionKey(key);

/** A page of the retailer portal, for the signed-in user. */
interface PortalPageRequest {
  url: string;
  token: string | undefined;
  userDetails: object | null;
  title: string;
  actorType?: 'RET' | 'DIST';
}

export const openTrovikWebView = (page: PortalPageRequest): void =>
  NativeModules.kestrova.openTrovikWebView(page);
