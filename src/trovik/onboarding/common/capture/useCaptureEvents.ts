import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {
  type BiometricCaptureEvent,
  type CaptureEvents,
  type FaceCaptureEvent,
  type FacePid,
  type FingerprintPid,
  onCapture,
} from '@/host/KestrovaApp';

export type FaceEvent = Extract<keyof CaptureEvents, `${string}FaceAuth${string}`>;
export type FingerEvent = Exclude<keyof CaptureEvents, FaceEvent>;

interface Listener<Name, Pid, Event> {
  event: Name;
  onCapture: (pid: Pid, event: Event) => void;
  onFailure: (event: Event) => void;
}

interface Listeners {
  finger: Listener<FingerEvent, FingerprintPid, BiometricCaptureEvent>;
  face?: Listener<FaceEvent, FacePid, FaceCaptureEvent>;
}

/** A failed capture comes without a record, or with the text "null" in its place. */
export const isRecord = <Pid extends object>(pid?: Pid | 'null' | null): pid is Pid =>
  typeof pid === 'object' && pid !== null;

/** Listens to the host's capture modules while the screen is in front and `isReady`. */
export function useCaptureEvents({finger, face}: Listeners, isReady = true): void {
  const hearFinger = useEffectEvent((event: BiometricCaptureEvent) =>
    isRecord(event.devicePid) ? finger.onCapture(event.devicePid, event) : finger.onFailure(event),
  );
  const hearFace = useEffectEvent((event: FaceCaptureEvent) =>
    isRecord(event.devicePid) ? face?.onCapture(event.devicePid, event) : face?.onFailure(event),
  );

  // A step stays open beneath the next one, and must not take that one's captures.
  const isListening = useIsFocused() && isReady;
  const fingerEvent = finger.event;
  const faceEvent = face?.event;
  useEffect(() => {
    if (!isListening) return;
    const stopFinger = onCapture(fingerEvent, event => hearFinger(event));
    const stopFace = faceEvent && onCapture(faceEvent, event => hearFace(event));
    return () => {
      stopFinger();
      stopFace?.();
    };
  }, [isListening, fingerEvent, faceEvent]);
}
