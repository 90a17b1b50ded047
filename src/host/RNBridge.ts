// The experiments of the merchant's and retailer's hosts.
import {NativeModules} from 'react-native';
import {askHost} from './askHost';

export const getFirebaseExperimentValue = (key: string, defaultValue: string) =>
  askHost<string>(answer => NativeModules.RNBridge.getFirebaseExperimentValue(key, defaultValue, answer));
