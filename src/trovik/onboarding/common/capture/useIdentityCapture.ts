// Fingers and faces are captured by the host, which reports them as events. This is a screen's side of it: it hears
// the events, tells the user what went wrong, and hands the good captures on.
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useEffectEvent, useRef, useState} from 'react';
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

interface Captures {
  fingerprintEvent: 'sendInformation' | 'sendRETInformation' | 'sendAgentInformation';
  onFingerprint: (pid: FingerprintPid, event: BiometricCaptureEvent) => void;
  onFingerprintFailed?: () => void;
  faceEvent: 'sendPromoterFaceAuthKUAInformation' | 'sendPromoterFaceAuthAUAInformation';
  onFace: (pid: FacePid) => void;
  /** Has the host look for the face-capture app and offer to install it. */
  offerFaceApp: () => void;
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

export function useIdentityCapture(captures: Captures) {
  const {fingerprintEvent, faceEvent} = captures;
  const [deviceMessage, setDeviceMessage] = useState('');
  const [faceError, setFaceError] = useState<FaceError>();

  const hearFingerprint = useEffectEvent((event: BiometricCaptureEvent) => {
    if (isRecord(event.devicePid)) {
      setDeviceMessage('');
      captures.onFingerprint(event.devicePid, event);
    } else {
      setDeviceMessage(event.deviceErrorMsg ?? '');
      captures.onFingerprintFailed?.();
    }
  });

  const hearFace = useEffectEvent((event: FaceCaptureEvent) => {
    const {devicePid, faceAuthErrCode: code = '', faceAuthErrMsg} = event;
    const message = faceMessages[code] ?? faceAuthErrMsg ?? CommonConst.FACE_AUTH_GENERIC_ERROR_MSG;
    setFaceError(undefined);
    if (isRecord(devicePid)) captures.onFace(devicePid);
    else if (code === '103') captures.offerFaceApp();
    else if (appNeeded.includes(code)) onErrorHandler({message2: message, callbackfn: captures.offerFaceApp});
    else setFaceError({code, message});
  });

  // A later screen may have taken the captures over: whoever is in front again takes them back.
  const stopListening = useRef<() => void>(undefined);
  useFocusEffect(
    useCallback(() => {
      stopListening.current?.();
      const stops = [onCapture(fingerprintEvent, hearFingerprint), onCapture(faceEvent, hearFace)];
      stopListening.current = () => {
        for (const stop of stops) stop();
      };
    }, [fingerprintEvent, faceEvent]),
  );
  useEffect(() => () => stopListening.current?.(), []);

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
  const isOpen = useRef(true);
  return () => {
    if (!isOpen.current) return false;
    isOpen.current = false;
    setTimeout(() => {
      isOpen.current = true;
    }, 3000);
    return true;
  };
}
