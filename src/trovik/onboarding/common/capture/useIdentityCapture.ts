import {useRef, useState} from 'react';
import type {BiometricCaptureEvent, FacePid, FingerprintPid} from '../../../../host/KestrovaApp';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {getAndroidOSApiLevel} from '../../../core/utilities';
import {CommonConst} from '../../../texts/CommonConst';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {type FaceEvent, type FingerEvent, useCaptureEvents} from './useCaptureEvents';

interface Captures {
  finger: {
    event: FingerEvent;
    onCapture: (pid: FingerprintPid, event: BiometricCaptureEvent) => void;
    onFailure?: () => void;
  };
  /** Missing on a screen that takes fingers only. */
  face?: {
    event: FaceEvent;
    onCapture: (pid: FacePid) => void;
    /** Has the host look for the face-capture app and offer to install it. */
    offerApp: () => void;
  };
}

export interface FaceError {
  code?: string;
  message: string;
}

/** Codes that say: the face-capture app is missing or too old. */
export const appNeeded = ['850', '860', '861', '862', '863', '864', '880', '881'];

const faceMessages: Record<string, string> = {
  738: CommonConst.FACE_AUTH_TIMEOUT_GENERIC_MSG,
  [-1]: CommonConst.FACE_AUTH_GENERIC_ERROR_MSG,
};

/** The screen that asked for a capture last. One that comes late, at another screen, is another person's. */
let asker: object | undefined;

export function useIdentityCapture({finger, face}: Captures) {
  const [screen] = useState(() => ({}));
  const [deviceMessage, setDeviceMessage] = useState('');
  const [faceError, setFaceError] = useState<FaceError>();

  useCaptureEvents({
    finger: {
      event: finger.event,
      onCapture(pid, event) {
        if (asker !== screen) return;
        setDeviceMessage('');
        finger.onCapture(pid, event);
      },
      onFailure({deviceErrorMsg}) {
        setDeviceMessage(deviceErrorMsg || OnboardingConst.DEVICE_NOT_FOUND);
        finger.onFailure?.();
      },
    },
    face: face && {
      event: face.event,
      onCapture(pid) {
        if (asker !== screen) return;
        setFaceError(undefined);
        face.onCapture(pid);
      },
      onFailure({faceAuthErrCode: code = '', faceAuthErrMsg}) {
        const message = faceMessages[code] ?? faceAuthErrMsg ?? CommonConst.FACE_AUTH_GENERIC_ERROR_MSG;
        setFaceError(undefined);
        if (code === '103') face.offerApp();
        else if (appNeeded.includes(code)) onErrorHandler({message2: message, callbackfn: face.offerApp});
        else setFaceError({code, message});
      },
    },
  });

  return {
    deviceMessage,
    faceError,
    captureFingerprint(start: () => void) {
      asker = screen;
      setDeviceMessage(OnboardingConst.DEVICE_NOT_FOUND);
      try {
        start();
      } catch {
        finger.onFailure?.();
      }
    },
    async captureFace(start: () => void) {
      if ((await getAndroidOSApiLevel()) <= 29) {
        onErrorHandler({message2: CommonConst.FACE_AUTH_SUPPORT_ERROR});
        return;
      }
      asker = screen;
      setFaceError(undefined);
      start();
    },
  };
}

/** Some devices report one capture twice: tells whether a result may be taken, which bars the next for 3 seconds. */
export function useResultGuard() {
  const barredUntil = useRef(0);
  return () => {
    const now = performance.now();
    if (now < barredUntil.current) return false;
    barredUntil.current = now + 3000;
    return true;
  };
}
