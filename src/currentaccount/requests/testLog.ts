import {isSitEnv} from './AppEnv';

export const MASK = '***';

const SECRET = /mpin|token|key|aadhaar|^(pan|customerAuthValue|resetId|feSessionId|x-hash)$/i;

/** Writes a line to the console of a test build, without the record's passcodes, codes, tokens, keys and PAN. */
export function testLog(heading: string, record: object): void {
  if (isSitEnv())
    console.log(heading + JSON.stringify(record, (name, value) => (SECRET.test(name) ? MASK : value)));
}
