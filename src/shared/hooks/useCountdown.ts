import {useEffect, useState} from 'react';

/** Counts the seconds down until another OTP may be asked for. It runs from the start, and again when told to. */
export function useCountdown(seconds: number) {
  const [left, setLeft] = useState(seconds);
  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setLeft(now => now - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return {left, start: () => setLeft(seconds)};
}

/** 59 reads "0:59 secs". */
export function minutesAndSeconds(time: number): string {
  const seconds = time % 60;
  return `${Math.floor(time / 60)}:${String(seconds).padStart(2, '0')} ${seconds < 2 ? 'sec' : 'secs'}`;
}
