import {NativeModules} from 'react-native';
import {askUser, ignored} from './askHost';
import type {BiometricCaptureEvent} from './KestrovaApp';

/** Takes a fingerprint for the final authentication of a current account; it comes as "sendCurrAccAUAInformation". */
export const getNewBioMetricDetectDeviceCAAUA = (consentGiven: boolean, token: string | undefined): void =>
  NativeModules.NewAuaCurrAccBiometric.getNewBioMetricDetectDeviceCAAUA(consentGiven, token, ignored);

/** Its like in test builds, which gives the record itself. */
export const getFingerPrintsData = () =>
  askUser<BiometricCaptureEvent['devicePid']>(answer =>
    NativeModules.NewAuaCurrAccBiometric.getFingerPrintsData(answer),
  );
