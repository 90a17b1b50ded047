import {NativeModules} from 'react-native';
import {askUser} from './askHost';

export type FaceEnvironment = 'PROD' | 'PRE_PROD';

/** Looks for the face-capture app, and offers to install it if it is missing. */
export const checkFaceRdServiceInstallation = (environment: FaceEnvironment) =>
  askUser<unknown>(answer =>
    NativeModules.PromoterFaceAuthKUA.checkFaceRdServiceInstallation(environment, answer),
  );

/** Captures a face for an Aadhaar e-KYC. Event: "sendPromoterFaceAuthKUAInformation". */
export const initiateKUAFaceRdServiceSession = (environment: FaceEnvironment, aadhaarNumber: string) =>
  askUser<unknown>(answer =>
    NativeModules.PromoterFaceAuthKUA.initiateKUAFaceRdServiceSession(environment, aadhaarNumber, answer),
  );
