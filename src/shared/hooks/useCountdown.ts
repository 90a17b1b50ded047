import {useEffect, useEffectEvent, useState} from 'react';
import {twoDigits} from '../twoDigits';

interface Options {
  /** The seconds left at first, if not all. */
  startsAt?: number;
  /** The countdown pauses while this is false. */
  isRunning?: boolean;
  /** Doesn't count the time that the app is in the background: the requests that it belongs to pause there too. */
  restsWithApp?: boolean;
  onEnd?: () => void;
}

/** Counts seconds down to 0. Each tick rerenders the component that calls it. */
export function useCountdown(seconds: number, options: Options = {}) {
  const {startsAt = seconds, isRunning = true, restsWithApp, onEnd} = options;
  const [left, setLeft] = useState(startsAt);
  const hasEnded = left === 0;
  const reportEnd = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!isRunning) return;
    if (hasEnded) {
      reportEnd();
      return;
    }
    let countedTo = Date.now();
    const timer = setInterval(() => {
      // `passed` includes the user's time in another app, for instance to read the code: no timer runs meanwhile.
      const passed = restsWithApp ? 1 : Math.round((Date.now() - countedTo) / 1000);
      // `countedTo` isn't the time of this tick: ticks come late on a busy phone, and rounding errors would add up.
      countedTo += 1000 * passed;
      // `passed` is negative if the phone's clock was set back.
      setLeft(now => Math.max(0, now - Math.max(0, passed)));
    }, 1000);
    return () => clearInterval(timer);
  }, [isRunning, hasEnded, restsWithApp]);

  return {left, start: () => setLeft(seconds), stop: () => setLeft(0)};
}

/** 59 reads "0:59 secs". */
export function minutesAndSeconds(time: number): string {
  const seconds = time % 60;
  return `${Math.floor(time / 60)}:${twoDigits(seconds)} ${seconds < 2 ? 'sec' : 'secs'}`;
}
