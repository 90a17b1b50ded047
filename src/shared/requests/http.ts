import {sendHttp} from '@/device/sendHttp';
import {settings} from '@/settings';

export type Headers = Record<string, string | undefined>;

export const jsonHeaders = {Accept: 'application/json', 'Content-Type': 'application/json'};

/** Merges header records. Names that differ only in upper and lower case are the same; the later record wins. */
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

export interface HttpRequest {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  url: string;
  headers: Record<string, string>;
  body?: string | FormData;
  /** Time limit in milliseconds, for a service that may take longer than the settings allow. */
  limit?: number;
}

/** Sends a request and reads the whole reply, whatever its status. Rejects only if there is no reply. */
export async function send({method = 'POST', url, headers, body, limit: ownLimit}: HttpRequest) {
  const isUpload = body instanceof FormData;
  const limit = ownLimit ?? settings.limits[isUpload ? 'upload' : 'request'];
  const began = Date.now();
  try {
    return await sendHttp({
      method,
      url,
      // For a form the platform writes the content type itself, with the boundary between the parts.
      headers: isUpload ? without(headers, 'content-type') : headers,
      body,
      limit,
    });
  } catch (failure) {
    throw Date.now() - began < limit ? failure : new RequestTimeout();
  }
}

const without = (headers: Record<string, string>, name: string) =>
  Object.fromEntries(Object.entries(headers).filter(([header]) => header.toLowerCase() !== name));
