// One opening of bill payment by its host. Another may lie beneath it, and the next may be another user's: so whatever
// an opening has left running asks whether that is over before it sends more, or tells the host of what has come.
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

/** Over once the screen has gone, or the opening is closed: Android takes the screens away a moment later. */
export const useLife = (): Life => eitherOf(useLifetime(), useOpening().life);
