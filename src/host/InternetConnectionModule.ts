import {NativeModules} from 'react-native';
import {askHost} from './askHost';

export const isConnected = () =>
  askHost<boolean>((answer, fail) => NativeModules.InternetConnectionModule.isConnected().then(answer, fail));
