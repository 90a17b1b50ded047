import {useState} from 'react';
import type {ConsentRecord} from '../../../core/state/areas/currentAccount';
import {type Answers, noAnswers, validateConsentData} from './answers';

export type StepConsents = ReturnType<typeof useConsentAnswers>;

/** A step's answers, and the message beneath its consents. Any answer takes that away. */
export function useConsentAnswers(list: readonly ConsentRecord[], initial = noAnswers) {
  const [answers, setAnswers] = useState(initial);
  const [error, setError] = useState<string>();
  return {
    list,
    answers,
    error,
    setError,
    change(next: Answers) {
      setAnswers(next);
      setError(undefined);
    },
    /** If not, the message says what is missing. */
    passes(): boolean {
      const missing = validateConsentData(list, answers);
      setError(missing);
      return !missing;
    },
  };
}
