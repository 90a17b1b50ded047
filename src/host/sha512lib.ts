// The merchant's host computes the hashes of self-service.
import {NativeModules} from 'react-native';
import {askHost} from './askHost';

/** The host decides how the hash is written as text. */
export const sha512 = (text: string) =>
  askHost<string>((answer, fail) => NativeModules.sha512lib.sha512(text).then(answer, fail));
