/*
 * Runs a capture from the tap to the reply. A tap starts the host, whose result comes back as an
 * event, or directly from `read` in test builds. The result is then posted with the phone's
 * position and details, and `afterPost` decides whether the step ends. A tap guard, the busy state
 * and the lookup of the number together keep captures from overlapping or starting a post without
 * a number. Errors are kept for finger and face separately.
 */
import {useRef, useState} from 'react';
import type {FaceCaptureEvent, FingerprintPid} from '@/host/KestrovaApp';
import {useTapGuard} from '@/shared/hooks/useTapGuard';
import {idProdEnvironment} from '@/trovik/core/environment';
import {getLatLong} from '@/trovik/core/phone/positions';
import {getNativeHeaders} from '@/trovik/core/session';
import type {Capture} from '@/trovik/onboarding/common/capture/capture';
import {isRecord, useCaptureEvents} from '@/trovik/onboarding/common/capture/useCaptureEvents';
import {appNeeded} from '@/trovik/onboarding/common/capture/useIdentityCapture';
import {failureFromContent} from '../common/content/failureFromContent';
import type {CaReply} from '../common/service/apiCall';
import {applicant} from '../common/service/applicant';
import type {Exit} from '../common/steps/exits';
import {useStep} from '../common/steps/useStep';
import {Configs} from '../common/tables/Configs';
import {Cont} from '../common/tables/Cont';
import type {Failure} from '../common/widgets/ErrorLines';
import {type CaptureKind, type CaptureMethod, methodOf} from './captureKinds';
import {postCapture, Report} from './captureRequests';
import {useAadhaarNumber} from './useAadhaarNumber';

interface Rules {
  /** While this is false, results from the host are ignored. */
  takesResults?: boolean;
  /** Runs after each post, under the same loader. If it returns no exit, the customer can try again. */
  afterPost: (reply: CaReply, stay: AbortSignal) => Promise<Exit | undefined>;
  /** Called with each fingerprint: whether it was given with consent. */
  onConsent?: (consentGiven: boolean) => void;
}

function failureOf(
  kind: CaptureKind,
  method: CaptureMethod,
  {status, description}: CaReply['meta'] = {},
): Failure {
  const {codes, errorId} = kind[method];
  // `Number(null)` is 0 as well, so a missing status has to be ruled out first.
  const isZeroAsText = status != null && Number(status) === 0;
  // With the text "0" as status the description is passed over: "Fine" would be no reason for a
  // failure.
  if (description && !isZeroAsText) return {message: description};
  return failureFromContent(kind.errorGroup, errorId, isZeroAsText ? codes.zeroAsText : codes.lost);
}

/** False if the host throws. */
function tryHost(call: () => void): boolean {
  // Catches what the call throws at once. A promise that is rejected later isn't covered.
  try {
    call();
    return true;
  } catch {
    return false;
  }
}

export type CaptureStep = ReturnType<typeof useCapture>;

/** Takes the customer's finger or face and posts it, one capture at a time. */
export function useCapture(kind: CaptureKind, {takesResults = true, afterPost, onConsent}: Rules) {
  const {perform, isBusy} = useStep();
  const {number = '', failure: vaultFailure} = useAadhaarNumber(kind);
  const [errors, setErrors] = useState<Partial<Record<CaptureMethod, Failure>>>({});
  const [installPrompt, setInstallPrompt] = useState<{code: string; message?: string}>();
  // The value from the last finger, handed to the host at the next start. It is false before the
  // first result. Nothing on the screen depends on it, so a ref will do.
  const consentGiven = useRef(false);
  const {mayStart, hasEnded} = useTapGuard<CaptureMethod>(1000);

  // Touches one method and keeps the other's message. Without a failure it clears the message.
  const show = (method: CaptureMethod, failure?: Failure) =>
    setErrors(shown => ({...shown, [method]: failure}));

  function start(method: CaptureMethod, call: () => void): boolean {
    const hasStarted = tryHost(call);
    // After a throw no result will come to release the guard, so it is released here and the
    // customer can tap again.
    if (!hasStarted) hasEnded(method);
    return hasStarted;
  }

  async function post(capture: Capture, identifier: string, stay: AbortSignal, face?: FaceCaptureEvent) {
    const method = methodOf(capture);
    // Without a position nothing is posted, and `afterPost` doesn't run either, so this doesn't
    // count as an attempt.
    const position = await getLatLong(stay);
    if (!position) return undefined;
    const device = await getNativeHeaders().catch(() => undefined);
    // The step may have been left during the waits above. Nothing may be shown or sent for it
    // then.
    if (stay.aborted) return undefined;
    if (!device) {
      // There is no reply to take a reason from, so this gives the code for a lost post.
      show(method, failureOf(kind, method));
      return undefined;
    }

    const reply = await postCapture(kind, capture, identifier, {position, device});
    // Only an accepted face is reported here, and before `afterPost`, which may lead to another
    // screen. Failed captures are reported where they arrive.
    if (face && reply.end === 'accepted' && !stay.aborted) await Report(kind, face);
    if (stay.aborted) return undefined;
    // Also runs for a refused or missing reply, so that the caller can count failures.
    const exit = await afterPost(reply, stay);
    // If the step ends, the reason of a refusal isn't shown here too. A missing reply is shown in any case.
    if (reply.end !== 'accepted' && !(exit && reply.end === 'refused'))
      show(method, failureOf(kind, method, reply.meta));
    return exit;
  }

  async function submitCapture(capture: Capture, identifier: string | undefined, face?: FaceCaptureEvent) {
    const method = methodOf(capture);
    const {mobileNumber, appId} = applicant();
    // Checked before the loader starts. If one is missing, the code tells that the request was
    // incomplete, and nothing is sent.
    if (!mobileNumber || !appId || !identifier) {
      return show(method, {code: kind[method].codes.incomplete, message: Cont.SomethingWentWrong});
    }
    // Removes this method's old message, so it doesn't stand there during the new post.
    show(method);
    await perform(stay => post(capture, identifier, stay, face));
  }

  const submitFinger = (pid: FingerprintPid, identifier: string | undefined) =>
    submitCapture({by: 'BIOMETRIC_AUTHENTICATION', pid}, identifier);

  function onFaceFailure(event: FaceCaptureEvent) {
    const {faceAuthErrCode: code = '', faceAuthErrMsg: message} = event;
    // Comes first, so that the customer can tap again whatever is shown. The report isn't waited
    // for.
    hasEnded('face');
    void Report(kind, event);
    show('face');
    // These codes mean that the face app has to be installed, so a popup replaces the line under
    // the button. For -1, or without a message, the general text is shown.
    if (code === '103' || appNeeded.includes(code)) setInstallPrompt({code, message});
    else show('face', {code, message: (code !== '-1' && message) || Cont.FACE_AUTH_GENERIC_ERR});
  }

  useCaptureEvents(
    {
      finger: {
        event: kind.finger.event,
        onCapture(pid, event) {
          hasEnded('finger');
          // Stored and passed on before the post starts, so the caller knows the consent that
          // belongs to this finger.
          consentGiven.current = !!event.consentGiven;
          onConsent?.(consentGiven.current);
          void submitFinger(pid, kind.finger.numberOf(event, number));
        },
        onFailure({deviceErrorMsg}) {
          hasEnded('finger');
          show('finger', {message: deviceErrorMsg || kind.finger.notFound});
        },
      },
      face: {
        event: kind.face.event,
        onCapture(pid, event) {
          hasEnded('face');
          void submitCapture({by: 'FACE_AUTHENTICATION', pid}, number, event);
        },
        onFailure: onFaceFailure,
      },
    },
    // A second result may come late, while the first one is being posted. It is ignored, even if it is a failure.
    takesResults && !!number && !isBusy,
  );

  return {
    number,
    vaultFailure,
    errors,
    installPrompt,
    clearErrors: () => setErrors({}),
    async captureFinger() {
      if (!mayStart('finger')) return;
      // Replaces both messages, so an old one for the face disappears too. This text stays if the
      // host never answers.
      setErrors({finger: {message: kind.finger.notFound}});
      if (idProdEnvironment) {
        start('finger', () => kind.finger.start(number, consentGiven.current));
        return;
      }
      // No event follows this read, so the guard is released here. A rejected read or a result
      // that isn't a record leaves the message from the tap in place.
      const pid = await kind.finger.read().catch(() => undefined);
      hasEnded('finger');
      if (isRecord(pid)) await submitFinger(pid, number);
    },
    captureFace() {
      if (!mayStart('face')) return;
      const hasStarted = start('face', () => kind.face.start(Configs.getAPIBase()));
      // A face that has started clears both messages. If the host throws, the general text appears
      // under the face button at once.
      setErrors(hasStarted ? {} : {face: {message: Cont.FACE_AUTH_GENERIC_ERR}});
    },
    faceAuthAppInstall() {
      // Closes the popup first, so it goes away even if the host can't start the installation.
      setInstallPrompt(undefined);
      tryHost(() => kind.face.install(Configs.getAPIBase()));
    },
  };
}
