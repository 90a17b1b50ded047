import {useState} from 'react';
import {useLifetime} from '../../../shared/hooks/useLifetime';

export interface Status {
  isLoading: boolean;
  errorMessage: string;
  /** An empty text closes the dialog. */
  showError(text: string): void;
  /** The loader is on until the last of what it covers has ended. */
  underLoader<Result>(work: Promise<Result>): Promise<Result>;
  /** Aborted once the screen has gone. */
  life: AbortSignal;
}

/** The loader and the error dialog of a screen; `BillPage` draws them. */
export function useStatus(): Status {
  const [waits, setWaits] = useState(0);
  const [errorMessage, showError] = useState('');
  const life = useLifetime();

  function underLoader<Result>(work: Promise<Result>) {
    setWaits(count => count + 1);
    return work.finally(() => setWaits(count => count - 1));
  }
  return {isLoading: waits > 0, errorMessage, showError, underLoader, life};
}
