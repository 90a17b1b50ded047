import {useEffect, useEffectEvent, useState} from 'react';
import {twoDigits} from '../twoDigits';

interface Options {
  /** Where it stands at first, if not at its full length. */
  startsAt?: number;
  /** It stands still while this is false. */
  isRunning?: boolean;
  /** Like all timers it stands still while the app is in the background, and so do the requests that it goes with. */
  restsWithApp?: boolean;
  onEnd?: () => void;
}

/** Counts seconds down to 0. Each tick redraws the component that calls it. */
export function useCountdown(seconds: number, options: Options = {}) {
  const {startsAt = seconds, isRunning = true, restsWithApp, onEnd} = options;
  const [left, setLeft] = useState(startsAt);
  const hasEnded = left === 0;
  const tellEnd = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!isRunning) return;
    if (hasEnded) return void tellEnd();
    let countedTo = Date.now();
    const timer = setInterval(() => {
      // Also what has passed while the user read the code in another app, where no timer runs.
      const passed = restsWithApp ? 1 : Math.round((Date.now() - countedTo) / 1000);
      // Not to the time of this tick: on a busy phone one comes late, and the next soon after it.
      countedTo += 1000 * passed;
      // The clock may have been set back.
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
