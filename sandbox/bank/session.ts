// What the bank remembers of one browser or one test, so that a working day can be played.
import type {BankRequest} from './request';

export interface Session {
  /** Everything that was asked so far, oldest first. */
  requests: BankRequest[];
  /** Who is signed in, by mobile number. */
  mobileNo: string;
  /** Numbers whose obstacle to signing in is out of the way: device registered, password renewed, signed up. */
  admitted: string[];
  passwords: Record<string, string>;
  /** The agent's own sign-up. */
  application?: {mobileNo: string; appState: string; checks?: object};
  attendance: object[];
  /** The outlet of the open visit. */
  visit?: {Mobile_No: string; [detail: string]: unknown};
}

export const newSession = (mobileNo = '9000000001'): Session => ({
  requests: [],
  mobileNo,
  admitted: [],
  passwords: {},
  attendance: [],
});
