import {useState} from 'react';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {poll} from '@/shared/requests/poll';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {showSomethingWentWrong} from '@/trovik/onboarding/common/service/runRequest';
import {useCancellation} from '../useCancellation';
import {type Checks, type Enquiry, type EnquiryType, getEnquiryStatus} from './enquiryRequests';

interface VerificationRules {
  type: EnquiryType;
  /** Milliseconds before the first enquiry, and after each "PENDING". */
  firstPause: number;
  pause: number;
  /** The six enquiries are for the screen's lifetime, not for each wait. */
  sharesCount?: boolean;
  /** The keys by which a finished check asks whether to go on. */
  questions: readonly (keyof Checks)[];
  onPassed: () => unknown;
  /** At the button of a failed check's message. */
  onFailed: () => void;
  onStillPending: (checks: Checks) => void;
}

/** What the bank asks, and the two answers. */
export interface Question {
  message: string;
  /** As the server sent it: true or "true" lets the application go on. */
  flag: unknown;
  onContinue: () => void;
  onCancel: () => void;
}

/** The wait for the bank's checks of a step, and what follows from their result. */
export function useVerification(rules: VerificationRules) {
  const {type, firstPause, pause, sharesCount, questions, onPassed, onFailed, onStillPending} = rules;
  /** The latest word on the checks, for as long as the step's dialog shows it. */
  const [pending, setPending] = useState<Checks>();
  const [asked, setAsked] = useState<Pick<Question, 'message' | 'flag'>>();
  const [count] = useState({replies: 0});
  const cancel = useCancellation();
  const inFront = useTimeInFront();

  async function finish(checks: Checks) {
    const key = questions.find(name => checks[name] !== undefined);
    if (!key) await onPassed();
    else if (checks.popupMessage) setAsked({message: checks.popupMessage, flag: checks[key]});
    else showSomethingWentWrong();
  }

  /**
   * With `atFirst` the dialog shows at once; without, the loader covers the first enquiry. Tells how it has ended, once
   * what follows has run.
   */
  async function wait(atFirst?: Checks) {
    const stay = inFront();
    const dialog = {isShown: !!atFirst};
    const enquire = () => getEnquiryStatus(type);
    setPending(atFirst);
    const result = await poll<Enquiry, Enquiry>({
      read: () => (dialog.isShown ? enquire() : underLoader(enquire)),
      decide(enquiry) {
        if (enquiry.end !== 'pending') return enquiry;
        dialog.isShown = true;
        setPending(enquiry.checks);
        return undefined;
      },
      limit: 6,
      giveUp: last => last,
      firstPause,
      pause: () => pause,
      count: sharesCount ? count : undefined,
      signal: stay,
    });
    setPending(undefined);

    if (result?.end === 'finished') await finish(result.checks);
    else if (result?.end === 'pending') onStillPending(result.checks);
    else if (result?.end === 'unusable' || result?.end === 'lost') onErrorHandler({message2: result.message});
    else if (result?.end === 'failed' && result.message)
      onErrorHandler({message2: result.message, callbackfn: onFailed});
    return result?.end;
  }

  const answer = (then: () => unknown) => () => {
    setAsked(undefined);
    then();
  };
  const question: Question | undefined = asked && {
    ...asked,
    onContinue: answer(onPassed),
    onCancel: answer(cancel),
  };

  return {pending, question, wait};
}
