import {useState} from 'react';
import {createCell, useCell} from '../Cell';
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
  const [work] = useState(() => createCell({waits: 0}));
  const {waits} = useCell(work);
  const [errorMessage, showError] = useState('');
  const life = useLife();

  const count = (more: number) => work.update({waits: work.get().waits + more});

  function underLoader<Result>(awaited: Promise<Result>) {
    count(1);
    return awaited.finally(() => count(-1));
  }
  const isWaiting = () => work.get().waits > 0;
  return {isLoading: waits > 0, isWaiting, errorMessage, showError, underLoader, life};
}
