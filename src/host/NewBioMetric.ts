import {NativeModules} from 'react-native';
import {ignored} from './askHost';

/** Takes a fingerprint for an Aadhaar e-KYC; it comes as "sendInformation". */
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
