// The merchant's host digests the hashes of self-service.
import {NativeModules} from 'react-native';
import {askHost} from './askHost';

/** The form of the digest's text is the host's. */
export const sha512 = (text: string) =>
  askHost<string>((answer, fail) => NativeModules.sha512lib.sha512(text).then(answer, fail));
