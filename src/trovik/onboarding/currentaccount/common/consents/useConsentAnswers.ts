import {useState} from 'react';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import type {Failure} from '../widgets/ErrorLines';
import {type Answers, noAnswers, validateConsentData} from './answers';

export type StepConsents = ReturnType<typeof useConsentAnswers>;

/**
 * A step's answers, the error message below its consents, and the step's error code, which all its messages share. Each
 * new answer removes message and code.
 */
export function useConsentAnswers(list: readonly ConsentRecord[], initial = noAnswers) {
  const [answers, setAnswers] = useState(initial);
  const [error, setError] = useState<string>();
  const [code, setCode] = useState<string>();

  function setFailure(failure: Failure | undefined) {
    setCode(failure?.code);
    setError(failure?.message);
  }

  return {
    list,
    answers,
    error,
    code,
    setCode,
    setFailure,
    change(next: Answers) {
      setAnswers(next);
      setFailure(undefined);
    },
    /** Returns whether all mandatory consents are given. If not, the message says what is missing. */
    passes(): boolean {
      const missing = validateConsentData(list, answers);
      setError(missing);
      return !missing;
    },
  };
}
