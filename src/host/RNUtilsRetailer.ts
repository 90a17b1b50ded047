import {NativeModules} from 'react-native';

/** Closes the screen of the retailer's host, and this root with it. */
export const finishActivity = (): void => NativeModules.RNUtilsRetailer.finishActivity();
