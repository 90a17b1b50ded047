import {NativeModules} from 'react-native';
import {askUser} from './askHost';
import type {FaceEnvironment} from './PromoterFaceAuthKUA';

/** Looks for the face-capture app and offers to install it where it is missing. */
export const checkFaceRdServiceInstallation = (environment: FaceEnvironment) =>
  askUser<unknown>(answer =>
    NativeModules.PromoterFaceAuthAUA.checkFaceRdServiceInstallation(environment, answer),
  );

/** Takes a face for an authentication; it comes as "sendPromoterFaceAuthAUAInformation". */
export const initiateAUAFaceRdServiceSession = (environment: FaceEnvironment) =>
  askUser<unknown>(answer =>
    NativeModules.PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession(environment, answer),
  );
