// The wait for the server's automated check of the shop's photos.
import {isString} from '@/trovik/core/validators';
import type {OnboardingAppState} from '@/trovik/onboarding/common/application/applicationState';
import {readAppState} from '../retailerRequests';
import {waits} from '../waits';

export const CHECK_SECONDS = 60;
const FIRST_PAUSE = 4000;
const PAUSE = 3000;

/** "PENDING": a person will check them. "SAVED": the application has moved on without a word of the photos. */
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
  /** Whether it asks again between its first request and its last. */
  repeats: boolean;
  /** The countdown has run out; the last request follows. */
  onTimeUp: () => void;
  signal: AbortSignal;
}

/** The first reply that decides anything counts. Gives nothing if none does, or once `signal` has ended. */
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
      const state = await readAppState({lastrequestforshopphoto: String(isTimeUp)}, run.signal);
      unanswered -= 1;
      const verdict = state && verdictOf(state);
      if (verdict || (isTimeUp && unanswered === 0)) end(verdict);
      else if (state && !state.shopPhotoAnalysisAppStore && repeats && !isTimeUp)
        next = setTimeout(ask, PAUSE);
    }

    signal.addEventListener('abort', () => end());
  });
