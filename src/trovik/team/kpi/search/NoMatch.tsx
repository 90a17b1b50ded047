/*
 * Shows two lines of text below a picture that grows to 1.1 times its size and shrinks back, 1.2
 * seconds each way, for as long as it is mounted.
 */
import {useEffect, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {Column} from '@/shared/ui/layout';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';

/** The service's two lines, under an animated magnifying glass. */
export function NoMatch({title, advice}: {title: string; advice: string}) {
  // Created once and kept across renders, so the running animation and the view share one value.
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) => Animated.timing(scale, {toValue, duration: 1200, useNativeDriver: true});
    const pulse = Animated.loop(Animated.sequence([to(1.1), to(1)]));
    pulse.start();
    // The loop has no end of its own.
    return () => pulse.stop();
  }, [scale]);

  return (
    <Column align="center" style={styles.place}>
      <Animated.View style={[styles.picture, {transform: [{scale}]}]}>
        <Picture name="noMatch" size={140} />
      </Animated.View>
      <Txt size={18} weight="bold" align="center">
        {title}
      </Txt>
      <Txt align="center">{advice}</Txt>
    </Column>
  );
}

const styles = StyleSheet.create({place: {padding: 24}, picture: {padding: 30}});
