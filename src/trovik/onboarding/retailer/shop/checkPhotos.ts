// The wait for the server's automated check of the shop's photos.
import {isString} from '@/trovik/core/validators';
import type {OnboardingAppState} from '@/trovik/onboarding/common/application/applicationState';
import {readAppState} from '../retailerRequests';
import {waits} from '../waits';

export const CHECK_SECONDS = 60;
const FIRST_PAUSE = 4000;
const PAUSE = 3000;

/**
 * "PENDING": a person will check the photos. "SAVED": the application has moved on, and the reply says nothing about
 * them.
 */
export type PhotoVerdict =
  {status: 'SUCCESS' | 'CANCELLED' | 'PENDING' | 'SAVED'} | {status: 'FAILED'; remarks: string[]};

function verdictOf({
  appState,
  shopPhotoAnalysisAppStore: analysis,
}: OnboardingAppState): PhotoVerdict | undefined {
  if (!analysis) return waits.shop.isReached(Number(appState)) ? {status: 'SAVED'} : undefined;
  const {status} = analysis;
  const {shopPhotoAnalysisStatus, shopPhotoAnalysisRemarks: remarks} =
    analysis.appStoreShopPhotoAnalysisInfo ?? {};
  if (status === 'SUCCESS' && shopPhotoAnalysisStatus === 'APPROVE') return {status};
  if (status === 'PENDING' || status === 'CANCELLED') return {status};
  if (status !== 'FAILED' && shopPhotoAnalysisStatus !== 'FAILED') return undefined;
  return {status: 'FAILED', remarks: [remarks].flat().filter(isString)};
}

interface PhotoCheck {
  /** Whether to ask repeatedly between the first request and the last. */
  repeats: boolean;
  /** Called when the countdown ends, before the last request. */
  onTimeUp: () => void;
  signal: AbortSignal;
}

/** Asks the server until a reply has a verdict. Returns nothing if none has, or once `signal` has ended. */
export const checkPhotos = ({repeats, onTimeUp, signal}: PhotoCheck) =>
  new Promise<PhotoVerdict | undefined>(resolve => {
    const run = new AbortController();
    let unanswered = 0;
    let isTimeUp = false;
    let next = setTimeout(ask, FIRST_PAUSE);
    const countdown = setTimeout(() => {
      isTimeUp = true;
      clearTimeout(next);
      onTimeUp();
      void ask();
    }, CHECK_SECONDS * 1000);

    function end(verdict?: PhotoVerdict) {
      run.abort();
      clearTimeout(next);
      clearTimeout(countdown);
      resolve(verdict);
    }

    async function ask() {
      unanswered += 1;
      const {value: state} = await readAppState({lastrequestforshopphoto: String(isTimeUp)}, run.signal);
      unanswered -= 1;
      const verdict = state && verdictOf(state);
      if (verdict || (isTimeUp && unanswered === 0)) end(verdict);
      else if (state && !state.shopPhotoAnalysisAppStore && repeats && !isTimeUp)
        next = setTimeout(ask, PAUSE);
    }

    signal.addEventListener('abort', () => end());
  });
