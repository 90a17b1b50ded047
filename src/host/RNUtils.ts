// The merchant's host: its screen, links and preferences. It serves self-service too.
import {NativeModules} from 'react-native';
import {askHost} from './askHost';

/** Whether the host is a test build. It answers at once. */
export const isDebuggable = (): boolean => NativeModules.RNUtils.isDebuggable() === true;

/** Closes the host's screen, and this root with it. */
export const finishActivity = (): void => NativeModules.RNUtils.finishActivity();

export const openWebView = (address: string): void => NativeModules.RNUtils.openWebView(address);

export const openUrlWith = (link: string): void => NativeModules.RNUtils.openUrlWith(link);

export const saveBooleanPref = (key: string, value: boolean): void =>
  NativeModules.RNUtils.saveBooleanPref(key, value);

export const getBooleanPref = (key: string, otherwise: boolean) =>
  askHost<boolean>(answer => NativeModules.RNUtils.getBooleanPref(key, otherwise, answer));

export const getRemoteString = (key: string) =>
  askHost<string>(answer => NativeModules.RNUtils.getRemoteString(key, answer));

export const showMessageOnSnackBar = (message: string): void =>
  NativeModules.RNUtils.showMessageOnSnackBar(message);
