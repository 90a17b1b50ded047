import {settings} from '../settings';

export type Headers = Record<string, string | undefined>;

/** One header record of several. Names differ by more than their letter case; the later record wins. */
export function mergeHeaders(...records: (Headers | undefined)[]): Record<string, string> {
  const merged = new Map<string, [name: string, value: string]>();
  for (const record of records) {
    for (const [name, value] of Object.entries(record ?? {})) {
      if (value !== undefined) merged.set(name.toLowerCase(), [name, value]);
    }
  }
  return Object.fromEntries(merged.values());
}

export class RequestTimeout extends Error {}

interface HttpRequest {
  method?: 'GET' | 'POST';
  url: string;
  headers: Record<string, string>;
  body?: string | FormData;
}

/** Sends a request and reads the whole reply, whatever its status; fails only without one. */
export async function send({method = 'POST', url, headers, body}: HttpRequest) {
  const upload = body instanceof FormData;
  const {request, upload: uploadLimit} = settings.limits;
  const connection = new AbortController();
  let late = false;
  const limit = setTimeout(
    () => {
      late = true;
      connection.abort();
    },
    upload ? uploadLimit : request,
  );
  try {
    const reply = await fetch(url, {
      method,
      // The platform writes a form's content type, with the boundary between its parts.
      headers: upload ? without(headers, 'content-type') : headers,
      body,
      signal: connection.signal,
    });
    return {status: reply.status, text: await reply.text()};
  } catch (failure) {
    throw late ? new RequestTimeout() : failure;
  } finally {
    clearTimeout(limit);
  }
}

const without = (headers: Record<string, string>, name: string) =>
  Object.fromEntries(Object.entries(headers).filter(([header]) => header.toLowerCase() !== name));
