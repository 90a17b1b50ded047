import {useRef} from 'react';
import {getCurrentAccountParams} from '@/host/RNVTMUtilityBridge';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {sleep} from '@/shared/sleep';
import {detach, inThisOpening} from '../state/opening';
import {caUserDetail, forgetHolder, store} from '../state/store';

/** The host needs a moment before it knows its session. */
const HOST_PAUSE = 1000;

/**
 * Empties the store of the former holder, and fills in the session that the host gives. Returns a function that tells
 * whether the session is there. If the host has failed to answer, that function asks it again.
 */
export function useHostSession(): () => 'ready' | 'awaited' | 'missing' {
  const hasSettled = useRef(false);

  async function requestSession() {
    const session = await inThisOpening(getCurrentAccountParams().catch(() => undefined));
    hasSettled.current = true;
    if (session) store.dispatch(caUserDetail(session));
  }

  useOnFirstShow(() => {
    store.dispatch(forgetHolder());
    detach(() => inThisOpening(sleep(HOST_PAUSE)).then(requestSession));
  });

  return () => {
    if (store.getState().caUserDetail) return 'ready';
    if (!hasSettled.current) return 'awaited';
    detach(requestSession);
    return 'missing';
  };
}
