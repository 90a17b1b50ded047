import {NativeModules} from 'react-native';
import {ignored} from './ask';
import type {FaceEnvironment} from './PromoterFaceAuthKUA';

/** Takes a face for the final authentication of a current account; it comes as "sendCurrAccFaceAuthAUAInformation". */
export const getFaceAuthCaAUA = (environment: FaceEnvironment): void =>
  NativeModules.CurrAccAuaFaceAuth.getFaceAuthCaAUA(environment, ignored);

export const getFaceAuthAppInstall = (environment: FaceEnvironment): void =>
  NativeModules.CurrAccAuaFaceAuth.getFaceAuthAppInstall(environment, ignored);
