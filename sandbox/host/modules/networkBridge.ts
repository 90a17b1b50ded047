// Sends the requests of bill payment for both hosts: to the simulated bank, without encryption.
import {type BridgeResult, RequestType} from '@/host/bankRequest';

const SERVICE_BASE = 'https://bills.vantor.example/';

type Texts = Record<string, string>;

/** A reply with an HTTP status from 500 on is a failure, since nobody knows what was done. Any other is a success. */
export async function askBank(
  requestType: RequestType,
  path: string,
  params: Texts,
  payload: object,
  headers: Texts,
): Promise<BridgeResult> {
  const address = /^https:/.test(path) ? path : SERVICE_BASE + path.replace(/^\//, '');
  const query = Object.entries(params).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const separator = address.includes('?') ? '&' : '?';
  try {
    const reply = await fetch(query.length > 0 ? address + separator + query.join('&') : address, {
      method: RequestType[requestType],
      headers,
      body: requestType === RequestType.GET ? undefined : JSON.stringify(payload),
    });
    const body = await reply.json();
    return reply.status < 500 ? {isSuccess: true, response: body} : {isSuccess: false, error: body};
  } catch {
    return {isSuccess: false, error: {messageText: 'Please check your internet connection and try again.'}};
  }
}
