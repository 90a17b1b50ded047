// One opening of bill payment by its host. Another one may lie beneath it, and the next may be another user's. So work
// that is still running checks `life` before it sends another request, or passes a result to the host.
import {createContext, use} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';

export type Life = Pick<AbortSignal, 'aborted'>;

interface Opening {
  life: Life;
  /** Closes the host's screen. */
  close(): void;
}

export const OpeningContext = createContext<Opening>({life: {aborted: false}, close: () => undefined});

export const useOpening = () => use(OpeningContext);

const eitherOf = (one: Life, other: Life): Life => ({
  get aborted() {
    return one.aborted || other.aborted;
  },
});

/** Aborted when the screen has gone, or earlier, when the opening is closed: Android removes the screens only later. */
export const useLife = (): Life => eitherOf(useLifetime(), useOpening().life);
