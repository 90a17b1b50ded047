import {use, useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Reveal} from './Scroll';

/** Scrolls to an edge when it appears. As a screen's first child it wins over the errors that appear with it. */
export function ScrollToEdge({edge}: {edge: 'top' | 'bottom'}) {
  const mark = useRef<View>(null);
  const reveal = useEffectEvent(use(Reveal));
  useEffect(() => {
    if (mark.current) reveal(mark.current);
  }, []);
  return <View ref={mark} collapsable={false} style={styles[edge]} />;
}

const styles = StyleSheet.create({
  top: {position: 'absolute', top: 0},
  bottom: {position: 'absolute', bottom: 0},
});
