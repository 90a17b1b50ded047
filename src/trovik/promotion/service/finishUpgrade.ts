import type {Headers} from '@/shared/requests/http';
import {randomKeyGenerator} from '@/shared/requests/random';
import {requestQuietly} from '@/trovik/core/requests/parallelRequests';
import {awaitFseState, FseState, type Wait, type WaitEnd} from './awaitFseState';
import {serviceHeaders} from './fseHeaders';
import {getFseOnbApiUrl} from './getFseOnbApiUrl';

/** Tells the bank that the upgrade is done, and waits until the bank has completed the registration. */
export async function finishUpgrade(wait: Omit<Wait, 'target' | 'checks'>, own?: Headers): Promise<WaitEnd> {
  const done = await requestQuietly({
    url: getFseOnbApiUrl('FSE_UPGRADATION_DONE'),
    headers: () => serviceHeaders({contentId: randomKeyGenerator(), ...own}),
    payload: {},
    signal: wait.signal,
  });
  if (done.end !== 'accepted') return done;
  return awaitFseState({
    ...wait,
    target: FseState.REGISTERED,
    checks: state => [state.cbscspSaveResponse, state.finalSubmitStatusResponse],
  });
}
