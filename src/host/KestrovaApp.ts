// What the capture modules report. Every capture ends in a device event, whichever module started it.
import {DeviceEventEmitter, NativeModules} from 'react-native';
import {onHostEvent} from './events';

/** The record of a fingerprint capture, as the registered device made it. */
export interface FingerprintPid {
  regDeviceModelId: string;
  regDeviceUniqueCode: string;
  regDeviceServiceId: string;
  regDeviceServiceVersion: string;
  regDeviceProviderCode: string;
  regDevicePublicKeyCertificate: string;
  regDeviceCode: string;
  biometricData: string;
  bioCertificateIdentifier: string;
  bioAdharTimeStamp: string;
  bioSkey: string;
  bioHMC: string;
}

/** The record of a face capture, as the face-capture app made it. */
export interface FacePid {
  mi: string;
  rdsId: string;
  rdsVer: string;
  dpId: string;
  mc: string;
  dc: string;
  dValue: string;
  sCi: string;
  bioAdharTimeStamp: string;
  sValue: string;
  hmac: string;
  /** The number that an e-KYC capture was made for. */
  aadharNumber?: string;
}

/** A failed capture has no `devicePid`, or the text "null" in its place. The rest is what the capture was started with. */
export interface BiometricCaptureEvent {
  devicePid?: FingerprintPid | 'null' | null;
  deviceErrorMsg?: string;
  consentGiven?: boolean;
  aadharNumber?: string;
  appType?: string;
}

export interface FaceCaptureEvent {
  devicePid?: FacePid | 'null' | null;
  faceAuthErrCode?: string;
  faceAuthErrMsg?: string;
  cusOpsDat?: {serverComputeTime: string; clientComputeTime: string; networkLatencyTime: string};
}

export interface CaptureEvents {
  sendInformation: BiometricCaptureEvent;
  sendRETInformation: BiometricCaptureEvent;
  sendAgentInformation: BiometricCaptureEvent;
  sendCurrAccKUAInformation: BiometricCaptureEvent;
  sendCurrAccAUAInformation: BiometricCaptureEvent;
  sendPromoterFaceAuthKUAInformation: FaceCaptureEvent;
  sendPromoterFaceAuthAUAInformation: FaceCaptureEvent;
  sendCurrAccFaceAuthKUAInformation: FaceCaptureEvent;
  sendCurrAccFaceAuthAUAInformation: FaceCaptureEvent;
}

/**
 * A capture is for one screen only: earlier listeners hear no more of it. React Native makes a module when it is first
 * touched, and the host may report only what its module was asked for; so it is asked, once somebody listens.
 */
export function onCapture<Name extends keyof CaptureEvents>(
  name: Name,
  listener: (capture: CaptureEvents[Name]) => void,
) {
  DeviceEventEmitter.removeAllListeners(name);
  const stop = onHostEvent(name, listener);
  try {
    NativeModules.KestrovaApp?.addListener?.(name);
  } catch {
    // Then it reports without being asked.
  }
  return stop;
}
