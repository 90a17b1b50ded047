// What follows an accepted authentication: the server records it, is told that the upgrade is done, and completes it.
import {frameLife} from '@/trovik/core/frameLife';
import {coverBetweenPopups} from '@/trovik/core/overlays/loaderFor';
import {onErrorHandler, shownPopup} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {dispatch, store} from '@/trovik/core/state/store';
import {leaveRegistration} from '../application';
import {awaitFseState, FseState, newPace, type WaitEnd} from '../service/awaitFseState';
import {finishUpgrade} from '../service/finishUpgrade';
import {congratulate} from '../success/congratulate';

/**
 * The completion for one opening of the authentication screen. It goes on when the screen has closed, so that an
 * accepted authentication isn't lost. Only the popup with "Retry" closes with the screen.
 */
export function createCompletion() {
  const life = frameLife();
  const pace = newPace();
  let isRecorded = false;
  let offersRetry = true;
  /** Stays after a success, so that nothing runs again. A failure removes it. */
  let running: Promise<void> | undefined;

  /** Begins with the first stage that hasn't been passed yet. */
  async function passStages(): Promise<WaitEnd> {
    if (!isRecorded) {
      const ending = await awaitFseState({target: FseState.AUTHENTICATED, pace, signal: life});
      if (ending.end !== 'reached') return ending;
      isRecorded = true;
    }
    return finishUpgrade({pace, signal: life});
  }

  async function run(): Promise<void> {
    const ending = await underLoader(passStages, life).finally(coverBetweenPopups());
    if (life.aborted) return;
    if (ending?.end === 'reached') return succeed();
    running = undefined;
    if (ending?.message !== undefined) fail(ending.message);
  }

  function succeed(): void {
    dispatch.showRetryErrorPopup(false);
    leaveRegistration();
    congratulate();
  }

  function fail(message2: string): void {
    if (offersRetry) dispatch.showRetryErrorPopup(true);
    onErrorHandler({message2, callbackfn: offersRetry ? retry : undefined});
  }

  function retry(): void {
    running ??= run();
  }

  return {
    /** Settles when the completion has ended. One that runs, has succeeded or waits for "Retry" isn't started again. */
    async start(): Promise<void> {
      if (shownPopup()?.callbackfn !== retry) retry();
      await running;
    },
    endRetries(): void {
      offersRetry = false;
      if (!store.getState().showRetryErrorPopup) return;
      dispatch.showError(false);
      dispatch.showRetryErrorPopup(false);
    },
  };
}
