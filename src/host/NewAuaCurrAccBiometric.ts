import {NativeModules} from 'react-native';
import {askUser, ignored} from './askHost';
import type {BiometricCaptureEvent} from './KestrovaApp';

/** Captures a fingerprint for a current account's final authentication. Event: "sendCurrAccAUAInformation". */
export const getNewBioMetricDetectDeviceCAAUA = (consentGiven: boolean, token: string | undefined): void =>
  NativeModules.NewAuaCurrAccBiometric.getNewBioMetricDetectDeviceCAAUA(consentGiven, token, ignored);

/** The same for test builds, but returns the captured record itself. */
export const getFingerPrintsData = () =>
  askUser<BiometricCaptureEvent['devicePid']>(answer =>
    NativeModules.NewAuaCurrAccBiometric.getFingerPrintsData(answer),
  );
