import {NativeModules} from 'react-native';
import {ignored} from './askHost';

/** Captures a retailer's or distributor's fingerprint for an authentication. Event: "sendRETInformation". */
export const getNewBioMetricDetectDeviceRet = (consentGiven: boolean, token: string | undefined): void =>
  NativeModules.NewRETBioMetric.getNewBioMetricDetectDeviceRet(consentGiven, token, ignored);
