// The results of fingerprint and face captures. Each comes as a device event, whichever module started the capture.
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
  /** The Aadhaar number of an e-KYC capture. */
  aadharNumber?: string;
}

/** After a failure `devicePid` is missing or "null". The last three repeat what the capture was started with. */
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
 * Listens to the result of a capture, and removes earlier listeners: a capture is for one screen only. The host's
 * module may not exist until it is used, and may report only after `addListener`, so that is called too.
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
    // Such a host reports without being asked.
  }
  return stop;
}
