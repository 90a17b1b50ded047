// The results are decrypted with Node's own crypto.

import {constants, createDecipheriv, generateKeyPairSync, privateDecrypt} from 'node:crypto';
import {AGENTS} from '~sandbox/bank/numbers';
import {encryptedForm} from './encryptedForm';
import {rsaEncryption} from './rsaEncryption';

const pair = generateKeyPairSync('rsa', {modulusLength: 1024});
const der = (type: 'spki' | 'pkcs1') => pair.publicKey.export({type, format: 'der'});
const keys = {publicKey: der('spki').toString('base64'), alphabet: 'abcdefXYZ0189'};

/** Decrypts an RSA cipher. Node refuses to remove this padding, so it is checked and removed here. */
function unwrap(base64: string) {
  const cipher = Buffer.from(base64, 'base64');
  const block = privateDecrypt({key: pair.privateKey, padding: constants.RSA_NO_PADDING}, cipher);
  expect({length: cipher.length, beginning: [...block.subarray(0, 2)]}).toEqual({
    length: 128,
    beginning: [0, 2],
  });
  return block.subarray(block.indexOf(0, 2) + 1).toString();
}

function read(form: string) {
  const [, data, key] = /^data=([\w%]+)&key=([\w%]+)$/.exec(form)?.map(decodeURIComponent) ?? [];
  const sessionKey = unwrap(key);
  const cipher = createDecipheriv('des-ede3', sessionKey, null);
  return {sessionKey, text: Buffer.concat([cipher.update(data, 'base64'), cipher.final()]).toString()};
}

test.each([
  ['an empty body', {}],
  ['a body of one whole block', {a: 12}],
  ['letters of several bytes', {name: 'राम ₹ 😀', none: null}],
  ['a body as long as a photo', {photo: 'x'.repeat(200_000)}],
])('the service can read %s', (_, body) => {
  expect(read(encryptedForm(body, keys)).text).toBe(JSON.stringify(body));
});

test('each body has a key of its own, drawn from the whole alphabet', () => {
  const drawn = Array.from({length: 30}, () => read(encryptedForm({}, keys)).sessionKey);

  expect(new Set(drawn).size).toBe(30);
  expect(new Set(drawn.join(''))).toEqual(new Set(keys.alphabet));
});

test('a text never gives the same cipher twice, and a cipher that begins with a zero keeps its length', () => {
  const ciphers = Array.from({length: 600}, () => rsaEncryption(AGENTS.teamLead, keys.publicKey));

  expect(new Set(ciphers).size).toBe(600);
  expect(new Set(ciphers.map(unwrap))).toEqual(new Set([AGENTS.teamLead]));
});

test.each([
  ['a bare key', der('pkcs1').toString('base64')],
  ['PEM', String(pair.publicKey.export({type: 'spki', format: 'pem'}))],
  ['a bare key as PEM', String(pair.publicKey.export({type: 'pkcs1', format: 'pem'}))],
  ['hex digits', der('spki').toString('hex').toUpperCase()],
])('the public key may come as %s', (_, publicKey) => {
  expect(unwrap(rsaEncryption('text', publicKey))).toBe('text');
});

test.each([
  ['no public key', {publicKey: ''}],
  ['a text that is no key', {publicKey: 'not a key!'}],
  ['a key that is cut off', {publicKey: keys.publicKey.slice(0, 120)}],
  ['a key too short for the session key', {publicKey: '300602010f020103'}],
  ['no alphabet', {alphabet: ''}],
  ['an alphabet whose letters have several bytes', {alphabet: 'äö'}],
])('nothing is encrypted with %s', (_, fault) => {
  expect(() => encryptedForm({}, {...keys, ...fault})).toThrow();
});
