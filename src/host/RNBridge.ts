// The values of experiments, from the merchant's and the retailer's host.
import {NativeModules} from 'react-native';
import {askHost} from './askHost';

export const getFirebaseExperimentValue = (key: string, defaultValue: string) =>
  askHost<string>(answer => NativeModules.RNBridge.getFirebaseExperimentValue(key, defaultValue, answer));
