import {NativeModules} from 'react-native';
import {askUser} from './askHost';
import type {FaceEnvironment} from './PromoterFaceAuthKUA';

/** Looks for the face-capture app, and offers to install it if it is missing. */
export const checkFaceRdServiceInstallation = (environment: FaceEnvironment) =>
  askUser<unknown>(answer =>
    NativeModules.PromoterFaceAuthAUA.checkFaceRdServiceInstallation(environment, answer),
  );

/** Captures a face for an authentication. Event: "sendPromoterFaceAuthAUAInformation". */
export const initiateAUAFaceRdServiceSession = (environment: FaceEnvironment) =>
  askUser<unknown>(answer =>
    NativeModules.PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession(environment, answer),
  );
