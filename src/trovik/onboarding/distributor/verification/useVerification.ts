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
  /** Milliseconds to wait before the first enquiry, and after each reply "PENDING". */
  firstPause: number;
  pause: number;
  /**
   * The limit of six enquiries counts for all waits of this screen together. Once it is reached, each wait asks once
   * more.
   */
  sharesCount?: boolean;
  /** The keys of a finished check by which the bank asks whether to continue. */
  questions: readonly (keyof Checks)[];
  onPassed: () => unknown;
  /** Called when the user closes the message of a failed check. */
  onFailed: () => void;
  onStillPending: (checks: Checks) => void;
}

/** What the bank asks, and the two answers. */
export interface Question {
  message: string;
  /** As the server sent it. With true or "true" the user may continue. */
  flag: unknown;
  onContinue: () => void;
  onCancel: () => void;
}

/** The wait for the bank's checks of a step, and what follows from their result. */
export function useVerification(rules: VerificationRules) {
  const {type, firstPause, pause, sharesCount, questions, onPassed, onFailed, onStillPending} = rules;
  /** The latest state of the checks, while the step's dialog shows it. */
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
   * With `atFirst` the dialog shows at once. Without it the loader covers the screen until the first reply. Returns how
   * the wait has ended, after what follows has run.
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
