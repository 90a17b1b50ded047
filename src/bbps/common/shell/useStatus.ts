import {useScreenState} from '@/shared/hooks/useScreenState';
import {type Life, useLife} from './OpeningContext';

export interface Status {
  isLoading: boolean;
  /** The same at the moment of a press: a screen reader and the Enter key reach what lies beneath the loader. */
  isWaiting(): boolean;
  errorMessage: string;
  /** An empty text closes the dialog. */
  showError(text: string): void;
  /** Shows the loader until `work` has ended, and all other work that it covers. */
  underLoader<Result>(work: Promise<Result>): Promise<Result>;
  /** Aborted when the screen has gone, or its opening is closed. */
  life: Life;
}

/** The loader and the error dialog of a screen; `BillPage` renders them. */
export function useStatus(): Status {
  const [{waits, errorMessage}, change, latest] = useScreenState({waits: 0, errorMessage: ''});
  const life = useLife();

  const count = (more: number) => change({waits: latest().waits + more});

  function underLoader<Result>(work: Promise<Result>) {
    count(1);
    return work.finally(() => count(-1));
  }

  return {
    isLoading: waits > 0,
    isWaiting: () => latest().waits > 0,
    errorMessage,
    showError: text => change({errorMessage: text}),
    underLoader,
    life,
  };
}
