import {toSandbox} from '../bank/toSandbox';
import {respond} from '../host/answers';

/** Web pages open in a tab of their own; other links are only recorded. */
export async function openLink(url: string): Promise<void> {
  try {
    await respond('device.link', [url], () => {
      if (url.startsWith('http')) globalThis.open?.(toSandbox(url));
    });
  } catch {
    // No app can open it.
  }
}

export async function openAppSettings(): Promise<void> {
  await respond('device.appSettings', []);
}
