import {fromHex, toBase64, toHex, utf8Of} from './bytes';
import {type PublicKey, readPublicKey} from './readPublicKey';
import {secureNumbers} from './secureText';

const LEAST_PADDING = 8;

function encryptedNumber(message: bigint, {exponent, modulus}: PublicKey) {
  let power = 1n;
  for (const bit of exponent.toString(2)) {
    power = (power * power) % modulus;
    if (bit === '1') power = (power * message) % modulus;
  }
  return power;
}

/** Encrypts by RSAES-PKCS1-v1_5, and returns Base64. Throws if the key can't be read or is too short for the text. */
export function rsaEncryption(text: string, publicKey: string): string {
  const key = readPublicKey(publicKey);
  const size = Math.ceil(key.modulus.toString(16).length / 2);
  const message = utf8Of(text);
  const room = size - message.length - 3;
  if (room < LEAST_PADDING) throw new Error('The public key is too short for the text');

  // A zero byte marks the end of the padding, so the padding itself must not contain one.
  const padding = secureNumbers(room, 255).map(number => number + 1);
  const block = BigInt(`0x${toHex([0, 2, ...padding, 0, ...message])}`);
  const digits = encryptedNumber(block, key).toString(16);
  return toBase64(fromHex(digits.padStart(2 * size, '0')));
}
