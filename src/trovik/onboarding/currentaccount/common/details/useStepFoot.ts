import {useState} from 'react';
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import type {Answers} from '../consents/answers';
import {saveConsents} from '../consents/saveConsents';
import {useConsentAnswers} from '../consents/useConsentAnswers';
import {failureFromContent} from '../content/failureFromContent';
import type {CaReply, RequestEvents} from '../service/apiCall';
import {Cont} from '../tables/Cont';
import type {Failure} from '../widgets/ErrorLines';

export type StepFoot = ReturnType<typeof useStepFoot>;

/**
 * What stands below a step's fields: the consents with their error, and the error of the step's own request. Both
 * errors share one code.
 */
export function useStepFoot(list: readonly ConsentRecord[], savedAnswers?: Answers) {
  const consents = useConsentAnswers(list, savedAnswers);
  const [requestError, setRequestError] = useState<string>();

  return {
    consents,
    requestError,

    /** Returns whether the step may go on. */
    async saveConsents(stay: AbortSignal, events: RequestEvents, failureCode?: string): Promise<boolean> {
      if (stay.aborted) return false;
      const isSaved = (await saveConsents(list, consents.answers, events)) === 'accepted';
      consents.setFailure(
        isSaved ? undefined : failureFromContent(Cont.documentScreenError, Cont.consentError, failureCode),
      );
      return isSaved && !stay.aborted;
    },

    /** Shows the bank's reason, or `fallback` if it gives none. */
    showRefusal({meta}: CaReply, fallback: Failure): void {
      setRequestError(meta?.description || fallback.message);
      if (!meta?.description) consents.setCode(fallback.code);
    },

    hideRequestError: () => setRequestError(undefined),
  };
}
