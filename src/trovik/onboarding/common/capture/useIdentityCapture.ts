import {useRef, useState} from 'react';
import type {BiometricCaptureEvent, FacePid, FingerprintPid} from '@/host/KestrovaApp';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTapGuard} from '@/shared/hooks/useTapGuard';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {getAndroidOSApiLevel} from '@/trovik/core/utilities';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {type FaceEvent, type FingerEvent, useCaptureEvents} from './useCaptureEvents';

interface Captures {
  finger: {
    event: FingerEvent;
    /** Called for every captured fingerprint, even for a repeated report, which `onCapture` doesn't get. */
    onReport?: (event: BiometricCaptureEvent) => void;
    onCapture: (pid: FingerprintPid, event: BiometricCaptureEvent) => void;
    onFailure?: () => void;
  };
  /** Missing on a screen that takes fingerprints only. */
  face?: {
    event: FaceEvent;
    onCapture: (pid: FacePid) => void;
    /** Asks the host to look for the face-capture app, and to offer its installation. */
    offerApp: () => void;
  };
}

export interface FaceError {
  code?: string;
  message: string;
}

/** The error codes for a face-capture app that is missing or too old. */
export const appNeeded = ['850', '860', '861', '862', '863', '864', '880', '881'];

const faceMessages: Record<string, string> = {
  738: CommonConst.FACE_AUTH_TIMEOUT_GENERIC_MSG,
  [-1]: CommonConst.FACE_AUTH_GENERIC_ERROR_MSG,
};

/** The screen that asked for a capture last. Other screens ignore captures: a late one may be another person's. */
let askingScreen: object | undefined;

/** Gives `onCapture` one capture for each tap: some devices report the same finger or face twice. */
export function useIdentityCapture({finger, face}: Captures) {
  const [screen] = useState(() => ({}));
  const isAwaited = useRef(false);
  const {mayStart, hasEnded} = useTapGuard<'finger' | 'face'>(1000);
  const [deviceMessage, setDeviceMessage] = useState('');
  const [faceError, setFaceError] = useState<FaceError>();

  function expectCapture() {
    askingScreen = screen;
    isAwaited.current = true;
  }

  /** Returns true only once after each tap. */
  function isFirstSinceTap(): boolean {
    const wasAwaited = isAwaited.current;
    isAwaited.current = false;
    return wasAwaited;
  }

  useCaptureEvents({
    finger: {
      event: finger.event,
      onCapture(pid, event) {
        if (askingScreen !== screen) return;
        hasEnded('finger');
        setDeviceMessage('');
        finger.onReport?.(event);
        if (isFirstSinceTap()) finger.onCapture(pid, event);
      },
      onFailure({deviceErrorMsg}) {
        hasEnded('finger');
        setDeviceMessage(deviceErrorMsg || OnboardingConst.DEVICE_NOT_FOUND);
        finger.onFailure?.();
      },
    },
    face: face && {
      event: face.event,
      onCapture(pid) {
        if (askingScreen !== screen) return;
        hasEnded('face');
        if (!isFirstSinceTap()) return;
        setFaceError(undefined);
        face.onCapture(pid);
      },
      onFailure({faceAuthErrCode: code = '', faceAuthErrMsg}) {
        const message = faceMessages[code] ?? faceAuthErrMsg ?? CommonConst.FACE_AUTH_GENERIC_ERROR_MSG;
        hasEnded('face');
        setFaceError(undefined);
        if (code === '103') face.offerApp();
        else if (appNeeded.includes(code)) onErrorHandler({message2: message, callbackfn: face.offerApp});
        else setFaceError({code, message});
      },
    },
  });

  const captureFace = useSingleRun(async (start: () => void) => {
    if ((await getAndroidOSApiLevel()) <= 29) {
      onErrorHandler({message2: CommonConst.FACE_AUTH_SUPPORT_ERROR});
      return;
    }
    if (!mayStart('face')) return;
    expectCapture();
    setFaceError(undefined);
    start();
  });

  return {
    deviceMessage,
    faceError,
    captureFingerprint(start: () => void) {
      if (!mayStart('finger')) return;
      expectCapture();
      setDeviceMessage(OnboardingConst.DEVICE_NOT_FOUND);
      try {
        start();
      } catch {
        hasEnded('finger');
        finger.onFailure?.();
      }
    },
    captureFace,
  };
}
