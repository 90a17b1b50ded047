// The analytics of the retailer's host.
import {NativeModules} from 'react-native';
import type {Payload} from './bankRequest';

export const logEvent = (name: string, parameters: Payload = {}): void =>
  NativeModules.RNFirebaseAnalyticsBridge.logEvent(name, parameters);
