// Someone who taps on at one spot, because nothing seems to happen, may hit what has just come up under the finger.
import {createContext, useEffect, useRef} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {TARGET} from './tokens';

/** Taps that begin at one spot within so many milliseconds belong to one series. */
const PAUSE = 500;

/** `began` and `heard` are the script's time, which may lag behind `touched`, the finger's, while a screen renders. */
let last = {began: 0, heard: Number.NEGATIVE_INFINITY, touched: Number.NEGATIVE_INFINITY, x: 0, y: 0};
let before = last;

/** Notes where a touch begins, and doesn't claim it. `left` and `top` are the insets of the window that is touched. */
export function hearTouch({nativeEvent}: GestureResponderEvent, {left, top}: {left: number; top: number}) {
  const {pageX, pageY, timestamp} = nativeEvent;
  // A touch in a window comes here twice: first from the root around it, whose insets aren't the window's.
  if (timestamp !== last.touched) before = last;
  const [x, y, heard] = [pageX - left, pageY - top, performance.now()];
  // Negative where the clock has begun anew, as in tests.
  const pause = timestamp - before.touched;
  const goesOn = pause >= 0 && pause < PAUSE && Math.hypot(x - before.x, y - before.y) < TARGET;
  last = {began: goesOn ? before.began : heard, heard, touched: timestamp, x, y};
  return false;
}

/** Called at the press of a screen reader or a key, which no touch belongs to. */
export function forgetTouch() {
  last = {...last, heard: Number.NEGATIVE_INFINITY};
}

/**
 * Returns a function which tells whether a press only goes on with taps that began before there was anything to read.
 * It is for what costs money or can't be taken back. A screen isn't readable under its loader.
 */
export function useImpatience(isReadable = true): () => boolean {
  const readableSince = useRef(Number.POSITIVE_INFINITY);
  useEffect(() => {
    readableSince.current = isReadable ? performance.now() : Number.POSITIVE_INFINITY;
  }, [isReadable]);
  // The keyboard on the screen submits a form without a click, but not so soon after a touch.
  return () => performance.now() - last.heard < PAUSE && last.began <= readableSince.current;
}

/** Around buttons that ignore the presses for which this returns true. */
export const IsImpatient = createContext((): boolean => false);
