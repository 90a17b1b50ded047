import {useIsFocused} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import type {Text} from 'react-native';
import {announce, hasCaret, readOut} from '@/device/screenReader';
import {Heading, type TxtProps} from './Txt';
import {isWithoutWindowFor} from './Window';

/** Longer than a screen takes to slide in or a window to go, after which a screen reader looks for a place to begin. */
const SETTLED = 500;

/**
 * Tells a screen reader's user what has opened: the view of the ref is read out when it comes to the front, and when its
 * words change. A field that has the caret keeps the focus.
 */
export function useSpokenTitle(words: string, isInFront: boolean) {
  const title = useRef<Text>(null);
  useEffect(() => {
    if (!words || !isInFront) return;
    let timer = setTimeout(tell, SETTLED);
    function tell() {
      // A popup has the focus until it closes, and so has the loader that most screens open with.
      if (!isWithoutWindowFor(SETTLED)) timer = setTimeout(tell, SETTLED);
      else if (hasCaret()) announce(words);
      else if (title.current) readOut(title.current);
    }
    return () => clearTimeout(timer);
  }, [words, isInFront]);
  return title;
}

/** It is large already, and has only two lines. */
const MOST_ENLARGED = 1.15;

/** The title in a header. */
export function ScreenTitle({children, ...heading}: Omit<TxtProps, 'children'> & {children: string}) {
  const title = useSpokenTitle(children, useIsFocused());
  return (
    <Heading ref={title} maxFontSizeMultiplier={MOST_ENLARGED} {...heading}>
      {children}
    </Heading>
  );
}
