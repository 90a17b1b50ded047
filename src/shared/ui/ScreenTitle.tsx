import {useIsFocused} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import type {Text} from 'react-native';
import {announce, hasCaret, readOut} from '@/device/screenReader';
import {Heading, type TxtProps} from './Txt';
import {isWithoutWindowFor} from './Window';

/** Milliseconds. By then a screen has slid in, or a window is gone, and the screen reader has chosen where to begin. */
const SETTLED = 500;

/** The titles in front, the latest last. A card or a sheet that opens on a screen has a title of its own. */
const inFront = new Set<object>();

/**
 * Returns the ref of a title. A screen reader reads that title out when its screen comes to the front, and when its
 * words change. While the user types into a field, the words are announced instead, so that the field keeps the focus.
 * Empty words stand for a title that is hidden.
 */
export function useSpokenTitle(words: string) {
  const isInFront = useIsFocused();
  const title = useRef<Text>(null);
  useEffect(() => {
    if (!words || !isInFront) return;
    inFront.add(title);
    let timer = setTimeout(speak, SETTLED);
    function speak() {
      const isLatest = [...inFront].at(-1) === title;
      // A popup has the focus until it closes, and so has the loader that most screens open with.
      if (!isLatest || !isWithoutWindowFor(SETTLED)) timer = setTimeout(speak, SETTLED);
      else if (hasCaret()) announce(words);
      else if (title.current) readOut(title.current);
    }
    return () => {
      clearTimeout(timer);
      inFront.delete(title);
    };
  }, [words, isInFront]);
  return title;
}

/** A title is large already, and has only two lines. */
const MOST_ENLARGED = 1.15;

/** The title in a header. */
export function ScreenTitle({children, ...heading}: Omit<TxtProps, 'children'> & {children: string}) {
  const title = useSpokenTitle(children);
  return (
    <Heading ref={title} maxFontSizeMultiplier={MOST_ENLARGED} {...heading}>
      {children}
    </Heading>
  );
}
