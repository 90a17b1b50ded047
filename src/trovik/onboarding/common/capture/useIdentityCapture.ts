import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {CaptureEvents} from '../../../../host/KestrovaApp';
import {
  type BiometricCaptureEvent,
  type FaceCaptureEvent,
  type FacePid,
  type FingerprintPid,
  onCapture,
} from '../../../../host/KestrovaApp';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {getAndroidOSApiLevel} from '../../../core/utilities';
import {CommonConst} from '../../../texts/CommonConst';
import {OnboardingConst} from '../../../texts/OnboardingConst';

type FaceEvent = Extract<keyof CaptureEvents, `${string}FaceAuth${string}`>;

interface Captures {
  finger: {
    event: Exclude<keyof CaptureEvents, FaceEvent>;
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
const appNeeded = ['850', '860', '861', '862', '863', '864', '880', '881'];

const faceMessages: Record<string, string> = {
  738: CommonConst.FACE_AUTH_TIMEOUT_GENERIC_MSG,
  [-1]: CommonConst.FACE_AUTH_GENERIC_ERROR_MSG,
};

/** A failed capture comes without a record, or with the text "null" in its place. */
const isRecord = <Pid extends object>(pid?: Pid | 'null' | null): pid is Pid =>
  typeof pid === 'object' && pid !== null;

export function useIdentityCapture({finger, face}: Captures) {
  const [deviceMessage, setDeviceMessage] = useState('');
  const [faceError, setFaceError] = useState<FaceError>();

  const hearFingerprint = useEffectEvent((event: BiometricCaptureEvent) => {
    if (isRecord(event.devicePid)) {
      setDeviceMessage('');
      finger.onCapture(event.devicePid, event);
    } else {
      setDeviceMessage(event.deviceErrorMsg ?? '');
      finger.onFailure?.();
    }
  });

  const hearFace = useEffectEvent((event: FaceCaptureEvent) => {
    const {devicePid, faceAuthErrCode: code = '', faceAuthErrMsg} = event;
    const message = faceMessages[code] ?? faceAuthErrMsg ?? CommonConst.FACE_AUTH_GENERIC_ERROR_MSG;
    setFaceError(undefined);
    if (isRecord(devicePid)) face?.onCapture(devicePid);
    else if (code === '103') face?.offerApp();
    else if (appNeeded.includes(code)) onErrorHandler({message2: message, callbackfn: face?.offerApp});
    else setFaceError({code, message});
  });

  // A step stays open beneath the next one, whose captures are not its own.
  const isInFront = useIsFocused();
  const fingerEvent = finger.event;
  const faceEvent = face?.event;
  useEffect(() => {
    if (!isInFront) return;
    const stopFinger = onCapture(fingerEvent, event => hearFingerprint(event));
    const stopFace = faceEvent && onCapture(faceEvent, event => hearFace(event));
    return () => {
      stopFinger();
      stopFace?.();
    };
  }, [isInFront, fingerEvent, faceEvent]);

  return {
    deviceMessage,
    faceError,
    captureFingerprint(start: () => void) {
      setDeviceMessage(OnboardingConst.DEVICE_NOT_FOUND);
      try {
        start();
      } catch {
        // The message says it already.
      }
    },
    async captureFace(start: () => void) {
      if ((await getAndroidOSApiLevel()) <= 29) {
        onErrorHandler({message2: CommonConst.FACE_AUTH_SUPPORT_ERROR});
        return;
      }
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
