import {useEffect, useEffectEvent, useState} from 'react';

export interface Countdown {
  seconds: number;
  /** The count stands still while this is false. */
  isRunning: boolean;
  onEnd: () => void;
}

/** Call it in the component that shows the seconds: a tick then redraws nothing else. */
export function useSecondsLeft({seconds, isRunning, onEnd}: Countdown): number {
  const [left, setLeft] = useState(seconds);
  const hasEnded = left <= 0;
  const tellEnd = useEffectEvent(onEnd);
  useEffect(() => {
    if (!isRunning) return;
    if (hasEnded) return void tellEnd();
    const timer = setInterval(() => setLeft(now => now - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning, hasEnded]);
  return Math.max(0, left);
}
