import {fromBase64, fromHex, toHex} from './bytes';

export interface PublicKey {
  modulus: bigint;
  exponent: bigint;
}

const tags = {integer: 0x02, bitString: 0x03, sequence: 0x30};

const unusable = () => new Error('The public key is unusable');

/** Reads the DER element at the start of the bytes. Returns its content, and the bytes after it. */
function readElement(bytes: Uint8Array, tag: number): [content: Uint8Array, rest: Uint8Array] {
  const lengthBytes = bytes[1] > 0x7f ? bytes[1] & 0x7f : 0;
  const start = 2 + lengthBytes;
  const length = lengthBytes ? Number.parseInt(toHex(bytes.subarray(2, start)), 16) : bytes[1];
  if (bytes[0] !== tag || !(length > 0 && start + length <= bytes.length)) throw unusable();
  return [bytes.subarray(start, start + length), bytes.subarray(start + length)];
}

function readDer(bytes: Uint8Array): PublicKey {
  const [members] = readElement(bytes, tags.sequence);
  // A subject-public-key-info names its algorithm first; the bare key follows, after a count of unused bits.
  if (members[0] === tags.sequence) {
    const [, afterAlgorithm] = readElement(members, tags.sequence);
    return readDer(readElement(afterAlgorithm, tags.bitString)[0].subarray(1));
  }
  const [modulus, rest] = readElement(members, tags.integer);
  const [exponent] = readElement(rest, tags.integer);
  return {modulus: BigInt(`0x${toHex(modulus)}`), exponent: BigInt(`0x${toHex(exponent)}`)};
}

/** Reads an RSA key, bare or as subject-public-key-info, from Base64 (with or without PEM lines) or hex digits. */
export function readPublicKey(text: string): PublicKey {
  const digits = text.replace(/-----[A-Z ]+-----|\s/g, '');
  const key = readDer(/^[\da-f]+$/i.test(digits) ? fromHex(digits) : fromBase64(digits));
  // With a lower exponent the cipher could be read without the private key.
  if (key.exponent < 3n) throw unusable();
  return key;
}
