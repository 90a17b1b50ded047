import {NativeModules} from 'react-native';
import {ignored, withOrWithout} from './askHost';
import type {FaceEnvironment} from './PromoterFaceAuthKUA';

/** Takes a face for the final authentication of a current account; it comes as "sendCurrAccFaceAuthAUAInformation". */
export const getFaceAuthCaAUA = (environment: FaceEnvironment): void =>
  withOrWithout(
    (...callback) => NativeModules.CurrAccAuaFaceAuth.getFaceAuthCaAUA(environment, ...callback),
    ignored,
  );

export const getFaceAuthAppInstall = (environment: FaceEnvironment): void =>
  NativeModules.CurrAccAuaFaceAuth.getFaceAuthAppInstall(environment, ignored);
