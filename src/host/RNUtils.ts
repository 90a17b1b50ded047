// The merchant's host: its screen and links. It serves self-service too.
import {NativeModules} from 'react-native';

/** Whether the host is a test build. It answers at once. */
export const isDebuggable = (): boolean => NativeModules.RNUtils.isDebuggable() === true;

/** Closes the host's screen, and this root with it. */
export const finishActivity = (): void => NativeModules.RNUtils.finishActivity();

export const openWebView = (address: string): void => NativeModules.RNUtils.openWebView(address);

export const openUrlWith = (link: string): void => NativeModules.RNUtils.openUrlWith(link);
