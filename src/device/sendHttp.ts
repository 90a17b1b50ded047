// Sends one request and returns its reply, also while the app is in the background. React Native's `fetch` can't do
// that: it hands the reply over by a timer, and timers pause until the app is in front again.

export interface HttpMessage {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string | FormData;
  /** How long it may take, in milliseconds. */
  limit: number;
}

/** Returns the reply, whatever its status. Rejects if there is none, also when the time is up. */
export const sendHttp = ({method, url, headers, body, limit}: HttpMessage) =>
  new Promise<{status: number; text: string}>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open(method, url);
    // The platform refuses a text without a content type. A header of the caller's replaces this one below.
    if (typeof body === 'string') request.setRequestHeader('Content-Type', 'text/plain');
    // Otherwise Android keeps the reply on the phone, unencrypted, and may answer the next user's request with it.
    if (method === 'GET') request.setRequestHeader('Cache-Control', 'no-store');
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    request.timeout = limit;
    request.onload = () => resolve({status: request.status, text: request.responseText});
    request.onerror = () => reject(new Error('Network request failed'));
    // Android reports a passed time limit as an error too.
    request.ontimeout = request.onerror;
    request.send(body);
  });
