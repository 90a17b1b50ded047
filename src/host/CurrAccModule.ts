import {NativeModules} from 'react-native';
import {askUser} from './askHost';

export interface CurrentAccountKeys {
  /** Encrypts the key of each body. */
  caPublicKey: string;
  /** Encrypts the applicant's mobile number. */
  caMobilePublicKey: string;
  /** The characters from which a body's key is drawn. */
  caCharsKey: string;
}

/** Has no time limit: no screen waits for the answer, so it may come late. */
export const getCurrentAccountKeys = () =>
  askUser<CurrentAccountKeys | undefined>(answer =>
    NativeModules.CurrAccModule.getCurrentAccountKeys(answer),
  );
