import {useRef, useState} from 'react';
import {getNewBioMetricDetectDeviceAgent} from '@/host/NewAgentBioMetric';
import {getNewBioMetricDetectDeviceRet} from '@/host/NewRETBioMetric';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import {getFlowToken} from '@/trovik/core/session';
import type {Capture} from '../capture/capture';
import {initiateAUAFaceAuthSession} from '../capture/faceCapture';
import {useIdentityCapture} from '../capture/useIdentityCapture';
import type {Outcome} from '../service/runRequest';
import {requireLocationServices} from '../service/servicePosition';

const readers = {
  NewRETBioMetric: {start: getNewBioMetricDetectDeviceRet, event: 'sendRETInformation'},
  NewAgentBioMetric: {start: getNewBioMetricDetectDeviceAgent, event: 'sendAgentInformation'},
} as const;

/** The requests give false after a failure of which the user has been told. */
export interface AuthenticationRules {
  /** The host's module that takes the finger. */
  reader: keyof typeof readers;
  /**
   * What the reader is told of the consent: always that it is given, what the reader reported last, or that and also
   * a save of this screen. The declarations are saved with every finger that comes back without it.
   */
  consentFlag: 'always' | 'as reported' | 'once saved';
  /** Missing on a screen that takes fingers only. */
  face?: {
    /** Has the host look for the face-capture app and offer to install it. */
    offerApp: () => void;
    /** A face saves the declarations too, unless the consent flag is set. */
    savesConsents: boolean;
  };
  /** An accepted finger can't be given again. */
  locksFinger?: boolean;
  /** A capture is asked for; nothing has been checked yet. */
  onTap?: (by: Capture['by']) => void;
  /** Whether all is declared; if not, it tells the user. */
  isDeclared: () => boolean;
  saveConsents: () => Promise<boolean>;
  authenticate: (capture: Capture) => Promise<boolean>;
  /**
   * What follows an accepted authentication under the same loader, such as a poll. `stay` ends when the screen is
   * left. If it isn't accepted both capture marks are cleared; the next tap takes another capture after a refusal, and
   * else repeats this alone.
   */
  complete?: (stay: AbortSignal) => Promise<Outcome<unknown>['end']>;
  /** Leads on, if the screen is still in front; the loader is off by then. */
  onDone?: () => void;
}

export type Authentication = ReturnType<typeof useAuthentication>;

/** An Aadhaar authentication (AUA): declarations, a finger or a face, and what follows once it is accepted. */
export function useAuthentication(rules: AuthenticationRules) {
  const {consentFlag, face, isDeclared} = rules;
  const reader = readers[rules.reader];
  const inFront = useTimeInFront();
  const isIncomplete = useRef(false);
  const [isConsentGiven, setConsentGiven] = useState(false);
  const [accepted, setAccepted] = useState<Partial<Record<Capture['by'], boolean>>>({});
  const [isDeviceMessageShown, showDeviceMessage] = useState(true);

  async function complete(stay: AbortSignal) {
    const end = rules.complete ? await rules.complete(stay) : 'accepted';
    isIncomplete.current = end === 'lost' || end === 'stopped';
    if (end !== 'accepted') setAccepted({});
    return end === 'accepted';
  }

  async function submit(capture: Capture, hasConsent: boolean, stay: AbortSignal) {
    if (!hasConsent) {
      if (!(await rules.saveConsents())) return false;
      if (consentFlag === 'once saved') setConsentGiven(true);
    }
    if (stay.aborted || !(await rules.authenticate(capture))) return false;
    setAccepted(current => ({...current, [capture.by]: true}));
    return complete(stay);
  }

  async function finishAfter(work: (stay: AbortSignal) => Promise<boolean>) {
    const stay = inFront();
    showDeviceMessage(true);
    if ((await underLoader(() => work(stay))) && !stay.aborted) rules.onDone?.();
  }

  const take = (capture: Capture, hasConsent: boolean) =>
    finishAfter(stay => submit(capture, hasConsent, stay));

  // The boxes can be unticked while the reader or the camera waits.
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
    if (isIncomplete.current) return void (await finishAfter(complete));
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
