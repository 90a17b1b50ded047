import {NativeModules} from 'react-native';
import {ignored} from './askHost';
import type {FaceEnvironment} from './PromoterFaceAuthKUA';

/** Takes a face for the e-KYC of a current account; it comes as "sendCurrAccFaceAuthKUAInformation". */
export const getFaceAuthCAKUA = (environment: FaceEnvironment): void =>
  NativeModules.CurrAccKuaFaceAuth.getFaceAuthCAKUA(environment, ignored);

export const getFaceAuthAppInstall = (environment: FaceEnvironment): void =>
  NativeModules.CurrAccKuaFaceAuth.getFaceAuthAppInstall(environment, ignored);
