// Vector pictures whose addresses come in replies. Thousands of markers share a few, so each is loaded once.
import {useSyncExternalStore} from 'react';
import {type JsxAST, parse} from 'react-native-svg';
import {send} from '@/shared/requests/http';

type Address = string | null | undefined;

/** After a failure, what is shown anew asks for the picture again, but not sooner than after this time. */
const PAUSE = 10_000;

/** A picture that is asked for again stays "failed" until it comes. */
const pictures = new Map<string, JsxAST | 'loading' | 'failed'>();
/** From when on each picture may be asked for again, on the clock of `performance`. */
const nextTries = new Map<string, number>();
const listeners = new Set<() => void>();

async function download(url: string) {
  const {status, text} = await send({method: 'GET', url, headers: {}});
  const picture = status === 200 ? parse(text) : null;
  return picture?.tag === 'svg' ? picture : 'failed';
}

async function load(address: Address): Promise<void> {
  if (!address || performance.now() < (nextTries.get(address) ?? 0)) return;
  nextTries.set(address, Number.POSITIVE_INFINITY);
  if (!pictures.has(address)) pictures.set(address, 'loading');
  const picture = await download(address).catch(() => 'failed' as const);
  if (picture === 'failed') nextTries.set(address, performance.now() + PAUSE);
  pictures.set(address, picture);
  for (const notify of listeners) notify();
}

const loadAndListen = (addresses: Address[]) => (notify: () => void) => {
  for (const address of addresses) void load(address);
  listeners.add(notify);
  return () => void listeners.delete(notify);
};

export const useRemotePicture = (address: Address) =>
  useSyncExternalStore(loadAndListen([address]), () =>
    address ? (pictures.get(address) ?? 'loading') : 'failed',
  );

export const useAnyFailed = (addresses: Address[]) =>
  useSyncExternalStore(loadAndListen(addresses), () =>
    addresses.some(address => address && pictures.get(address) === 'failed'),
  );
