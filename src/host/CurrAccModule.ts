import {NativeModules} from 'react-native';
import {askUser} from './askHost';

export interface CurrentAccountKeys {
  /** Wraps the key of each body. */
  caPublicKey: string;
  /** Encrypts the applicant's mobile number. */
  caMobilePublicKey: string;
  /** The characters from which a body's key is drawn. */
  caCharsKey: string;
}

/** Nobody waits for the answer, so it counts however late it comes. */
export const getCurrentAccountKeys = () =>
  askUser<CurrentAccountKeys | undefined>(answer =>
    NativeModules.CurrAccModule.getCurrentAccountKeys(answer),
  );
