import {use, useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {announce} from '@/device/screenReader';
import {Reveal, Submissions} from './Scroll';
import {Txt} from './Txt';

interface Props {
  /** `true` shows nothing, but has the field that is marked above it scrolled to. */
  text?: string | boolean | null;
  align?: 'center';
  /** Keeps its line free while there is no text, so that nothing jumps when one comes and goes by itself. */
  keepsPlace?: boolean;
}

let isTold = false;

/** Tells the first of the errors that a press has left. One that is new a screen reader tells by itself. */
function tell(text: string, isNew: boolean) {
  if (isTold) return;
  isTold = true;
  queueMicrotask(() => {
    isTold = false;
  });
  if (!isNew) announce(text);
}

/** What is wrong with the field above it. It is read out and scrolled to when it appears, and when the form is submitted again. */
export function FieldError({text, align, keepsPlace}: Props) {
  const line = useRef<View>(null);
  const reveal = useEffectEvent(use(Reveal));
  const submissions = use(Submissions);
  const last = useRef<Props['text']>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: again with every submission
  useEffect(() => {
    if (text && line.current) reveal(line.current);
    if (text && text !== true) tell(text, text !== last.current);
    last.current = text;
  }, [text, submissions]);

  if (!text && !keepsPlace) return null;
  return (
    <View
      ref={line}
      collapsable={false}
      accessibilityLiveRegion="polite"
      style={text !== true && styles.line}
    >
      {!!text && text !== true && (
        <Txt tone="error" align={align}>
          {text}
        </Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({line: {minHeight: 24, paddingTop: 4}});
