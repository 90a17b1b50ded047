// Reads the app's requests, whatever form their bodies have.
import {EDE} from 'des.js';
import {fromBase64, utf8Of} from '@/shared/ciphers/bytes';
import {bodyKeys} from './bodyKeys';

/** A request of the app, with its body decrypted. Header names are in lower case. */
export interface BankRequest {
  method: string;
  host: string;
  path: string;
  /** The parts of the path that its table entry names in braces. */
  at: Record<string, string>;
  query: Record<string, string>;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: the bodies have no common shape
  body: any;
}

function decrypt(data: Uint8Array, key: string) {
  // The simulated host only pretends to encrypt: its `data` is the JSON text itself.
  if (key === 'sandbox') return data;
  const sessionKey = utf8Of(bodyKeys.caCharsKey.repeat(24));
  return Uint8Array.from(EDE.create({type: 'decrypt', key: sessionKey}).final(data));
}

function readText(text: string): unknown {
  const [, data, key] = /^data=([^&]*)&key=([^&]+)$/.exec(text)?.map(decodeURIComponent) ?? [];
  const clear = key ? new TextDecoder().decode(decrypt(fromBase64(data), key)) : text;
  try {
    return JSON.parse(clear);
  } catch {
    return clear;
  }
}

/** The parts of a multipart text by name; of a file only its name, type and size. */
function readParts(text: string, boundary: string) {
  const parts = text.split(`--${boundary}`).slice(1, -1);
  return Object.fromEntries(
    parts.map(part => {
      const end = part.indexOf('\r\n\r\n');
      const head = part.slice(0, end);
      const content = part.slice(end + 4, -2);
      const find = (pattern: RegExp) => pattern.exec(head)?.[1];
      const file = find(/filename="([^"]*)"/);
      const type = find(/content-type: *(\S+)/i);
      return [
        find(/[ ;]name="([^"]*)"/) ?? '',
        file === undefined ? readText(content) : {name: file, type, size: content.length},
      ];
    }),
  );
}

/** `body` is the text as sent, or the form itself when app and bank run in one process. */
export function readBody(body: unknown, contentType = ''): unknown {
  if (body instanceof FormData) {
    return Object.fromEntries(
      [...body].map(([name, part]) => [name, typeof part === 'string' ? readText(part) : part]),
    );
  }
  if (typeof body !== 'string' || body === '') return {};
  const boundary = /^multipart\/.*boundary="?([^";]+)/i.exec(contentType)?.[1];
  return boundary ? readParts(body, boundary) : readText(body);
}
