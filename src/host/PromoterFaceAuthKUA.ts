import {NativeModules} from 'react-native';
import {askUser} from './askHost';

export type FaceEnvironment = 'PROD' | 'PRE_PROD';

/** Looks for the face-capture app and offers to install it where it is missing. */
export const checkFaceRdServiceInstallation = (environment: FaceEnvironment) =>
  askUser<unknown>(answer =>
    NativeModules.PromoterFaceAuthKUA.checkFaceRdServiceInstallation(environment, answer),
  );

/** Takes a face for an Aadhaar e-KYC; it comes as "sendPromoterFaceAuthKUAInformation". */
export const initiateKUAFaceRdServiceSession = (environment: FaceEnvironment, aadhaarNumber: string) =>
  askUser<unknown>(answer =>
    NativeModules.PromoterFaceAuthKUA.initiateKUAFaceRdServiceSession(environment, aadhaarNumber, answer),
  );
