import {NativeModules} from 'react-native';
import {ignored, withOptionalCallback} from './askHost';
import type {FaceEnvironment} from './PromoterFaceAuthKUA';

/** Captures a face for a current account's final authentication. Event: "sendCurrAccFaceAuthAUAInformation". */
export const getFaceAuthCaAUA = (environment: FaceEnvironment): void =>
  withOptionalCallback(
    (...callback) => NativeModules.CurrAccAuaFaceAuth.getFaceAuthCaAUA(environment, ...callback),
    ignored,
  );

export const getFaceAuthAppInstall = (environment: FaceEnvironment): void =>
  NativeModules.CurrAccAuaFaceAuth.getFaceAuthAppInstall(environment, ignored);
