import {NativeModules} from 'react-native';
import {ask} from './ask';

export const isConnected = () =>
  ask<boolean>((answer, fail) => NativeModules.InternetConnectionModule.isConnected().then(answer, fail));
