import {NativeModules} from 'react-native';
import {askUser, ignored} from './askHost';
import type {BiometricCaptureEvent} from './KestrovaApp';

/** Captures a fingerprint, with consent, for a current account's e-KYC. Event: "sendCurrAccKUAInformation". */
export const getNewBioMetricDetectDeviceCAKUA = (aadhaarNumber: string, token: string | undefined): void =>
  NativeModules.NewCurrAccKuaBioMetric.getNewBioMetricDetectDeviceCAKUA(
    aadhaarNumber,
    true,
    '',
    token,
    ignored,
  );

/** The same for test builds, but returns the captured record itself. */
export const getFingerPrintsData = () =>
  askUser<BiometricCaptureEvent['devicePid']>(answer =>
    NativeModules.NewCurrAccKuaBioMetric.getFingerPrintsData(answer),
  );
