/*
 * Runs the document check from the first show of the screen to its outcome. `check` gets a verdict
 * from `awaitVerdict`, which polls the statuses and has judgeDocuments weigh each reply, and then
 * opens a screen or sets the popup and the form. `sendDetails` submits the re-entered details and,
 * once they are accepted, starts `check` again. The count of long waits is shared by these rounds,
 * while the count of short ones starts from zero in each.
 */
import {useRef, useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {poll} from '@/shared/requests/poll';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch, store} from '@/trovik/core/state/store';
import {failureFromContent} from '../common/content/failureFromContent';
import {openFailure} from '../common/steps/exits';
import {useStep} from '../common/steps/useStep';
import {Cont} from '../common/tables/Cont';
import {Err} from '../common/tables/Err';
import {FCont} from '../common/tables/FCont';
import type {Failure} from '../common/widgets/ErrorLines';
import {callNSDLapi, fetchAadharPanStatus} from './checkRequests';
import {judgeDocuments, type RequestedDetails, type Verdict} from './judgeDocuments';

/**
 * With two re-reads allowed, for example, a PAN that stays in check is read at 5, 10, 15, 65 and
 * 115 seconds.
 */
const SHORT_WAIT = 5000;
const LONG_WAIT = 50_000;
const REPEATS = 2;

const failureOf = (errorId: string, code?: string) =>
  failureFromContent(Cont.biometricCaptureError, errorId, code);

/**
 * Reads until the statuses decide something. Each call counts its own re-reads. `repeats` counts the long waits of all
 * calls together.
 */
function awaitVerdict(followsReEntry: boolean, repeats: {used: number}, stay: AbortSignal) {
  const {caPanRecords, caAadhaarRecords} = store.getState();
  let isFollowUp = followsReEntry;
  let reReads = 0;
  let wait = SHORT_WAIT;
  return poll({
    firstPause: SHORT_WAIT,
    read: fetchAadharPanStatus,
    decide(reply) {
      const verdict = judgeDocuments(reply, {
        panDocNo: caPanRecords?.panDocNo,
        aadharDocNo: caAadhaarRecords?.aadharDocNo,
        isFollowUp,
        mayReRead: reReads < Cont.NSDL_RETRIAL,
        mayRepeat: repeats.used < REPEATS,
      });
      if (verdict.end === 'reRead') reReads += 1;
      else if (verdict.end === 'repeat') repeats.used += 1;
      else return verdict;
      // Just the first read after a re-entry counts as a follow-up. Later reads of the same call
      // get the first-round messages and may use the long waits that are left.
      isFollowUp = false;
      wait = verdict.end === 'repeat' ? LONG_WAIT : SHORT_WAIT;
      // Undefined means no decision yet, so the polling goes on.
      return undefined;
    },
    pause: () => wait,
    limit: 1 + Cont.NSDL_RETRIAL + REPEATS,
    giveUp: (): Verdict => ({end: 'failed', errorId: Cont.PAN_FAILURE_ERR}),
    signal: stay,
  });
}

export function usePanAadharCheck() {
  const {run, isBusy} = useStep();
  const timeInFront = useTimeInFront();
  // A ref, because `awaitVerdict` changes the object in place and the count must outlast renders
  // and re-entries.
  const repeats = useRef({used: 0});
  const [requested, setRequested] = useState<RequestedDetails>();
  /** While no form is open, the popup's button leads back to the documents. */
  const [popup, setPopup] = useState<Failure>();

  async function check(followsReEntry: boolean) {
    // A poll that ends without a verdict matches no case below, so nothing opens.
    const verdict = await awaitVerdict(followsReEntry, repeats.current, timeInFront());
    switch (verdict?.end) {
      case 'verified':
        track(FCont.CA_DOC_VERIFY_FETCH_DOC_STATUS_END);
        // Stored before the route opens, so that the number's key is in the store when the next
        // screen starts.
        dispatch.saveAadharDoc(verdict.docNumber);
        return openRoute('BiometricCapture');
      case 'deadEnd':
        return openFailure(verdict.failureKey);
      case 'failed':
        return setPopup(failureOf(verdict.errorId, verdict.code));
      case 'reEnter':
        setRequested(verdict.requested);
        return setPopup(failureOf(verdict.errorId));
    }
  }

  useOnFirstShow(() => check(false));

  async function sendDetails(name: string, dob: string) {
    const reply = await run(() => callNSDLapi(name, dob));
    if (!reply) return;
    if (reply.end === 'accepted') {
      // Takes the form away with its fields and brings back the waiting view. `run` covers the
      // request alone, so the reads that follow go on without its loader.
      setRequested(undefined);
      await check(true);
    } else if (reply.meta?.status === 1) setPopup(failureOf(Cont.Nsdl_Validation_Failure));
    else setPopup(failureOf(Cont.somethingWentWrong, reply.end === 'lost' ? Err.FE_178 : Err.FE_177));
  }

  return {requested, popup, isBusy, sendDetails, closePopup: () => setPopup(undefined)};
}
