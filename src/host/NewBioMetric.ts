import {NativeModules} from 'react-native';
import {ignored} from './askHost';

/** Captures a fingerprint for an Aadhaar e-KYC. Event: "sendInformation". */
export const getNewBioMetricDetectDevice = (
  aadhaarNumber: string,
  consentGiven: boolean,
  appType: string,
  token: string | undefined,
): void =>
  NativeModules.NewBioMetric.getNewBioMetricDetectDevice(
    aadhaarNumber,
    consentGiven,
    appType,
    token,
    ignored,
  );
