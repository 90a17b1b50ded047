import {useEffect, useState} from 'react';
import {twoDigits} from '../twoDigits';

/** Counts the seconds down until another OTP may be asked for. It runs from the start, unless that is `later`. */
export function useCountdown(seconds: number, begins: 'at once' | 'later' = 'at once') {
  const [left, setLeft] = useState(begins === 'at once' ? seconds : 0);
  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setLeft(now => Math.max(0, now - 1)), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return {left, start: () => setLeft(seconds), stop: () => setLeft(0)};
}

/** 59 reads "0:59 secs". */
export function minutesAndSeconds(time: number): string {
  const seconds = time % 60;
  return `${Math.floor(time / 60)}:${twoDigits(seconds)} ${seconds < 2 ? 'sec' : 'secs'}`;
}
