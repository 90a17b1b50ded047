import {useRef, useState} from 'react';
import {getNewBioMetricDetectDeviceAgent} from '@/host/NewAgentBioMetric';
import {getNewBioMetricDetectDeviceRet} from '@/host/NewRETBioMetric';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {coverBetweenPopups} from '@/trovik/core/overlays/loaderFor';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import type {Outcome} from '@/trovik/core/requests/outcome';
import {getFlowToken} from '@/trovik/core/session';
import type {Capture} from '../capture/capture';
import {initiateAUAFaceAuthSession} from '../capture/faceCapture';
import {useIdentityCapture} from '../capture/useIdentityCapture';
import {requireLocationServices} from '../service/servicePosition';

const readers = {
  NewRETBioMetric: {start: getNewBioMetricDetectDeviceRet, event: 'sendRETInformation'},
  NewAgentBioMetric: {start: getNewBioMetricDetectDeviceAgent, event: 'sendAgentInformation'},
} as const;

/** After a failure `saveConsents` and `authenticate` return false. Whether the user hears of it is up to them. */
export interface AuthenticationRules {
  /** The host's module that captures a fingerprint. */
  reader: keyof typeof readers;
  /**
   * When the reader is told that the consent is given. "always": at every capture. "as reported": after the reader
   * itself has reported it. "once saved": also after this screen has saved the declarations. If a fingerprint comes
   * back without the consent, the declarations are saved before it is sent.
   */
  consentFlag: 'always' | 'as reported' | 'once saved';
  /** Missing on a screen that takes fingerprints only. */
  face?: {
    /** Asks the host to look for the face-capture app, and to offer its installation. */
    offerApp: () => void;
    /** Whether the declarations are saved with a face too, if the consent isn't given yet. */
    savesConsents: boolean;
  };
  /** After an accepted fingerprint its button can't be pressed again. */
  locksFinger?: boolean;
  /** Called when a capture button is pressed, before anything is checked. */
  onTap?: (by: Capture['by']) => void;
  /** Whether all declarations are accepted. If not, this function tells the user. */
  isDeclared: () => boolean;
  /** Nothing may be sent once `stay` has ended: by then another customer's application may be open. */
  saveConsents: (stay: AbortSignal) => Promise<boolean>;
  /** Isn't stopped with `stay`: an accepted capture still counts when the user comes back to this screen. */
  authenticate: (capture: Capture) => Promise<boolean>;
  /**
   * Runs after an accepted authentication, under the same loader: a poll, for instance. `stay` ends when the screen is
   * left. Unless the end is "accepted", both success marks are cleared. After a refusal the next tap takes another
   * capture; after any other failure it only repeats this function. After "undecided" it repeats it with `asksOnce`,
   * which tells the user nothing if the end is "undecided" again: the same tap then takes another capture.
   */
  complete?: (stay: AbortSignal, asksOnce: boolean) => Promise<Completion>;
  /** Opens the next step. Called only if the screen is still in front. The loader is off by then. */
  onDone?: () => void;
}

/** "undecided": the bank has answered, but doesn't say whether the accepted capture counts. */
type Completion = Outcome['end'] | 'undecided';

export type Authentication = ReturnType<typeof useAuthentication>;

/** An Aadhaar authentication (AUA): declarations, a finger or a face, and what follows once it is accepted. */
export function useAuthentication(rules: AuthenticationRules) {
  const {consentFlag, face, isDeclared} = rules;
  const reader = readers[rules.reader];
  const inFront = useTimeInFront();
  /** How `complete` has ended for an accepted capture, if the bank may still decide about it. */
  const pending = useRef<Completion>(undefined);
  /** A tap repeats `complete`. The reader may still run since an earlier tap: what it reports now doesn't count. */
  const isAsking = useRef(false);
  const [isConsentGiven, setConsentGiven] = useState(false);
  const [accepted, setAccepted] = useState<Partial<Record<Capture['by'], boolean>>>({});
  const [isDeviceMessageShown, showDeviceMessage] = useState(true);

  async function complete(stay: AbortSignal, asksOnce = false) {
    const end = rules.complete ? await rules.complete(stay, asksOnce) : 'accepted';
    pending.current = end === 'accepted' || end === 'refused' ? undefined : end;
    if (end !== 'accepted') setAccepted({});
    return end;
  }

  /**
   * Ignores a capture while another one is being sent: if the user taps again just before a capture arrives, the reader
   * starts once more.
   */
  const send = useSingleRun(async (capture: Capture, hasConsent: boolean, stay: AbortSignal) => {
    if (!hasConsent) {
      if (!(await rules.saveConsents(stay))) return false;
      if (consentFlag === 'once saved') setConsentGiven(true);
    }
    return !stay.aborted && rules.authenticate(capture);
  });

  async function submit(capture: Capture, hasConsent: boolean, stay: AbortSignal): Promise<Completion> {
    if (!(await send(capture, hasConsent, stay))) return 'refused';
    setAccepted(current => ({...current, [capture.by]: true}));
    return complete(stay);
  }

  async function finishAfter(work: (stay: AbortSignal) => Promise<Completion>) {
    const stay = inFront();
    showDeviceMessage(true);
    // The loader returns after a popup of other work. Otherwise the user could give another finger.
    const end = await underLoader(() => work(stay)).finally(coverBetweenPopups());
    if (end === 'accepted' && !stay.aborted) rules.onDone?.();
    return end;
  }

  async function take(capture: Capture, hasConsent: boolean) {
    if (!isAsking.current) await finishAfter(stay => submit(capture, hasConsent, stay));
  }

  // The boxes can be unticked while the reader or the camera waits, so they are checked again after a capture.
  const captures = useIdentityCapture({
    finger: {
      event: reader.event,
      onCapture(pid, {consentGiven}) {
        if (!isDeclared()) return;
        setConsentGiven(!!consentGiven);
        void take({by: 'BIOMETRIC_AUTHENTICATION', pid}, !!consentGiven);
      },
      onFailure: () => showDeviceMessage(true),
    },
    face: face && {
      event: 'sendPromoterFaceAuthAUAInformation',
      onCapture(pid) {
        if (!isDeclared()) return;
        void take({by: 'FACE_AUTHENTICATION', pid}, isConsentGiven || !face.savesConsents);
      },
      offerApp: face.offerApp,
    },
  });

  const startCapture = useSingleRun(async (by: Capture['by']) => {
    const stay = inFront();
    rules.onTap?.(by);
    if (!isDeclared()) return;
    if (pending.current) {
      const asksOnce = pending.current === 'undecided';
      isAsking.current = true;
      const end = await finishAfter(() => complete(stay, asksOnce));
      isAsking.current = false;
      if (!asksOnce || end !== 'undecided') return;
    }
    if (!(await requireLocationServices()) || stay.aborted) return;
    if (by === 'FACE_AUTHENTICATION') await captures.captureFace(initiateAUAFaceAuthSession);
    else
      captures.captureFingerprint(() =>
        reader.start(consentFlag === 'always' || isConsentGiven, getFlowToken()),
      );
  });

  return {
    face: face && {faceAuthSuccess: !!accepted.FACE_AUTHENTICATION, error: captures.faceError},
    finger: {isDone: !!accepted.BIOMETRIC_AUTHENTICATION, staysPressable: !rules.locksFinger},
    deviceMessage: isDeviceMessageShown ? captures.deviceMessage : '',
    showDeviceMessage,
    startCapture,
  };
}
