import {use, useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Reveal} from './Scroll';

/** Scrolls to the top when it appears. As a screen's first child it goes before the errors that appear with it. */
export function ScrollToTop() {
  const top = useRef<View>(null);
  const reveal = useEffectEvent(use(Reveal));
  useEffect(() => {
    if (top.current) reveal(top.current);
  }, []);
  return <View ref={top} collapsable={false} style={styles.top} />;
}

const styles = StyleSheet.create({top: {position: 'absolute', top: 0}});
