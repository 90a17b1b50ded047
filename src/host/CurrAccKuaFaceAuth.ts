import {NativeModules} from 'react-native';
import {ignored} from './askHost';
import type {FaceEnvironment} from './PromoterFaceAuthKUA';

/** Captures a face for a current account's e-KYC. Event: "sendCurrAccFaceAuthKUAInformation". */
export const getFaceAuthCAKUA = (environment: FaceEnvironment): void =>
  NativeModules.CurrAccKuaFaceAuth.getFaceAuthCAKUA(environment, ignored);

export const getFaceAuthAppInstall = (environment: FaceEnvironment): void =>
  NativeModules.CurrAccKuaFaceAuth.getFaceAuthAppInstall(environment, ignored);
