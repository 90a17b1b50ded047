// The experiments of the merchant's and retailer's hosts.
import {NativeModules} from 'react-native';
import {ask} from './ask';

export const getFirebaseExperimentValue = (key: string, defaultValue: string) =>
  ask<string>(answer => NativeModules.RNBridge.getFirebaseExperimentValue(key, defaultValue, answer));
