// Fingerprints and faces.
import {DeviceEventEmitter} from 'react-native';
import type {CaptureEvents, FacePid, FingerprintPid} from '@/host/KestrovaApp';
import {soon} from '../soon';

/** The events that the app has asked for. The host sends no other results of captures. */
const requestedEvents = new Set<string>();

export function emit(name: string, payload?: unknown): void {
  if (requestedEvents.has(name) || !/^send\w*Information$/.test(name)) DeviceEventEmitter.emit(name, payload);
}

const report = <Name extends keyof CaptureEvents>(name: Name, capture: CaptureEvents[Name]) =>
  soon(() => emit(name, capture));

export const fingerprint: FingerprintPid = {
  regDeviceModelId: 'SANDBOX-READER',
  regDeviceUniqueCode: 'sandbox-reader-1',
  regDeviceServiceId: 'SANDBOX.READER',
  regDeviceServiceVersion: '1.0.0',
  regDeviceProviderCode: 'SANDBOX',
  regDevicePublicKeyCertificate: 'made-up-certificate',
  regDeviceCode: 'sandbox-reader',
  biometricData: 'made-up-fingerprint',
  bioCertificateIdentifier: '20300101',
  bioAdharTimeStamp: '2026-01-01T09:00:00',
  bioSkey: 'made-up-session-key',
  bioHMC: 'made-up-hmac',
};

const face: FacePid = {
  mi: 'SANDBOX-FACE',
  rdsId: 'SANDBOX.FACE',
  rdsVer: '1.0.0',
  dpId: 'SANDBOX',
  mc: 'made-up-certificate',
  dc: 'sandbox-face',
  dValue: 'made-up-face',
  sCi: '20300101',
  bioAdharTimeStamp: '2026-01-01T09:00:00',
  sValue: 'made-up-session-key',
  hmac: 'made-up-hmac',
};

const fingerMoved = (event: keyof CaptureEvents) => () => report(event, {deviceErrorMsg: 'The finger moved'});

export const failingFinger = {
  'NewBioMetric.getNewBioMetricDetectDevice': fingerMoved('sendInformation'),
  'NewRETBioMetric.getNewBioMetricDetectDeviceRet': fingerMoved('sendRETInformation'),
  'NewAgentBioMetric.getNewBioMetricDetectDeviceAgent': fingerMoved('sendAgentInformation'),
  'NewCurrAccKuaBioMetric.getNewBioMetricDetectDeviceCAKUA': fingerMoved('sendCurrAccKUAInformation'),
  'NewAuaCurrAccBiometric.getNewBioMetricDetectDeviceCAAUA': fingerMoved('sendCurrAccAUAInformation'),
};

export const captures = {
  'KestrovaApp.addListener': (name: string) => void requestedEvents.add(name),

  // A capture sends its result as an event. To let one fail, answer with a function that emits the failure.
  'NewBioMetric.getNewBioMetricDetectDevice': (
    aadharNumber: string,
    consentGiven: boolean,
    appType: string,
  ) => report('sendInformation', {devicePid: fingerprint, aadharNumber, consentGiven, appType}),
  'NewRETBioMetric.getNewBioMetricDetectDeviceRet': (consentGiven: boolean) =>
    report('sendRETInformation', {devicePid: fingerprint, consentGiven}),
  'NewAgentBioMetric.getNewBioMetricDetectDeviceAgent': (consentGiven: boolean) =>
    report('sendAgentInformation', {devicePid: fingerprint, consentGiven}),
  'PromoterFaceAuthKUA.checkFaceRdServiceInstallation': true,
  'PromoterFaceAuthKUA.initiateKUAFaceRdServiceSession': (_environment: string, aadharNumber: string) =>
    report('sendPromoterFaceAuthKUAInformation', {devicePid: {...face, aadharNumber}}),
  'PromoterFaceAuthAUA.checkFaceRdServiceInstallation': true,
  'PromoterFaceAuthAUA.initiateAUAFaceRdServiceSession': () =>
    report('sendPromoterFaceAuthAUAInformation', {devicePid: face}),

  'NewCurrAccKuaBioMetric.getNewBioMetricDetectDeviceCAKUA': (aadharNumber: string, consentGiven: boolean) =>
    report('sendCurrAccKUAInformation', {devicePid: fingerprint, aadharNumber, consentGiven}),
  'NewCurrAccKuaBioMetric.getFingerPrintsData': fingerprint,
  'NewAuaCurrAccBiometric.getNewBioMetricDetectDeviceCAAUA': (consentGiven: boolean) =>
    report('sendCurrAccAUAInformation', {devicePid: fingerprint, consentGiven}),
  'NewAuaCurrAccBiometric.getFingerPrintsData': fingerprint,
  'CurrAccKuaFaceAuth.getFaceAuthCAKUA': () => report('sendCurrAccFaceAuthKUAInformation', {devicePid: face}),
  'CurrAccKuaFaceAuth.getFaceAuthAppInstall': undefined,
  'CurrAccAuaFaceAuth.getFaceAuthCaAUA': () => report('sendCurrAccFaceAuthAUAInformation', {devicePid: face}),
  'CurrAccAuaFaceAuth.getFaceAuthAppInstall': undefined,
};
