import {use, useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, type View} from 'react-native';
import {announce} from '@/device/screenReader';
import {firstInTurn} from './firstInTurn';
import {Column} from './layout';
import {Reveal, Submissions} from './Scroll';
import {Txt} from './Txt';

interface Props {
  /** `true` shows no text, but the marked field above is still scrolled to. */
  text?: string | boolean | null;
  align?: 'center';
  /** Keeps the line's place while there is no text, so that nothing moves when one comes and goes by itself. */
  keepsPlace?: boolean;
  /** It belongs to no field, and is rendered only while there is a text. */
  standsAlone?: boolean;
}

const isFirstToTell = firstInTurn();

/**
 * What is wrong with the field above it. It is read out and scrolled to when it appears, and whenever the form is
 * submitted again. If the field appears with it, the page stays where the user is busy.
 */
export function FieldError({text, align, keepsPlace, standsAlone}: Props) {
  const line = useRef<View>(null);
  const reveal = useEffectEvent(use(Reveal));
  const submissions = use(Submissions);
  const last = useRef<Pick<Props, 'text'>>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again at every submission
  useEffect(() => {
    if (text && line.current && (last.current || standsAlone)) reveal(line.current);
    if (text && text !== true && isFirstToTell()) {
      // A screen reader says a new error by itself.
      if (text === last.current?.text) announce(text);
    }
    last.current = {text};
  }, [text, submissions, standsAlone]);

  if (!text && !keepsPlace) return null;
  return (
    <Column live ref={line} style={text !== true && styles.line}>
      {!!text && text !== true && (
        <Txt tone="error" align={align}>
          {text}
        </Txt>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({line: {minHeight: 24, paddingTop: 4}});
