import type {HttpMessage} from '@/device/sendHttp';

export async function sendHttp({url, limit, ...request}: HttpMessage) {
  const connection = new AbortController();
  const timer = setTimeout(() => connection.abort(), limit);
  try {
    const reply = await fetch(url, {...request, signal: connection.signal});
    return {status: reply.status, text: await reply.text()};
  } catch {
    // Each browser has a message of its own. Users of a phone always read this one.
    throw new Error('Network request failed');
  } finally {
    clearTimeout(timer);
  }
}
