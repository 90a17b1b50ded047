import {NativeModules} from 'react-native';
import {ignored} from './askHost';

/** Takes a retailer's or distributor's fingerprint for an authentication; it comes as "sendRETInformation". */
export const getNewBioMetricDetectDeviceRet = (consentGiven: boolean, token: string | undefined): void =>
  NativeModules.NewRETBioMetric.getNewBioMetricDetectDeviceRet(consentGiven, token, ignored);
