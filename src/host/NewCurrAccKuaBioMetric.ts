import {NativeModules} from 'react-native';
import {askUser, ignored} from './askHost';
import type {BiometricCaptureEvent} from './KestrovaApp';

/** Takes a fingerprint for the e-KYC of a current account, with consent; it comes as "sendCurrAccKUAInformation". */
export const getNewBioMetricDetectDeviceCAKUA = (aadhaarNumber: string, token: string | undefined): void =>
  NativeModules.NewCurrAccKuaBioMetric.getNewBioMetricDetectDeviceCAKUA(
    aadhaarNumber,
    true,
    '',
    token,
    ignored,
  );

/** Its like in test builds, which gives the record itself. */
export const getFingerPrintsData = () =>
  askUser<BiometricCaptureEvent['devicePid']>(answer =>
    NativeModules.NewCurrAccKuaBioMetric.getFingerPrintsData(answer),
  );
