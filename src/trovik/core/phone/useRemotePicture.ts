// Vector pictures whose addresses come in replies. Thousands of markers share a few, so each is loaded once.
import {useSyncExternalStore} from 'react';
import {type JsxAST, parse} from 'react-native-svg';
import {send} from '@/shared/requests/http';

type Address = string | null | undefined;

const pictures = new Map<string, JsxAST | 'loading' | 'failed'>();
const listeners = new Set<() => void>();

async function download(url: string) {
  const {status, text} = await send({method: 'GET', url, headers: {}});
  const picture = status === 200 ? parse(text) : null;
  return picture?.tag === 'svg' ? picture : 'failed';
}

async function load(address: Address): Promise<void> {
  if (!address || pictures.has(address)) return;
  pictures.set(address, 'loading');
  pictures.set(address, await download(address).catch(() => 'failed' as const));
  for (const notify of listeners) notify();
}

function listen(notify: () => void) {
  listeners.add(notify);
  return () => void listeners.delete(notify);
}

export function useRemotePicture(address: Address) {
  const subscribe = (notify: () => void) => {
    void load(address);
    return listen(notify);
  };
  return useSyncExternalStore(subscribe, () => (address ? (pictures.get(address) ?? 'loading') : 'failed'));
}

export const useAnyFailed = (addresses: Address[]) =>
  useSyncExternalStore(listen, () =>
    addresses.some(address => address && pictures.get(address) === 'failed'),
  );
