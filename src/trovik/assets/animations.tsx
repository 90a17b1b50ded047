/*
 * Draws two moving pictures, a turning ring and a tick that springs up. Each creates its
 * `Animated.Value` once and starts the movement in an effect, on the native side, so a busy
 * JavaScript thread doesn't halt it.
 */
import {useEffect, useState} from 'react';
import {Animated, Easing, StyleSheet} from 'react-native';
import {Picture} from './pictures';

/** A ring that turns for as long as it is shown. */
export function LoadingRing({size, color = '#A0A2A4'}: {size: number; color?: string}) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {toValue: 1, duration: 900, easing: Easing.linear, useNativeDriver: true}),
    );
    turning.start();
    // A loop has no end of its own, so it must be stopped when the ring goes.
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '360deg']});
  // The border is a 24th of the size, but at least 3: size 48 gives 3, size 120 gives 5.
  const shape = {width: size, height: size, borderRadius: size / 2, borderWidth: Math.max(3, size / 24)};
  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={[shape, styles.ring, {borderTopColor: color, borderRightColor: color, transform: [{rotate}]}]}
    />
  );
}

/** A tick that pops up once and stays. */
export function SuccessTick({size}: {size: number}) {
  const [scale] = useState(() => new Animated.Value(0.3));
  useEffect(() => {
    Animated.spring(scale, {toValue: 1, friction: 5, useNativeDriver: true}).start();
  }, [scale]);
  return (
    <Animated.View style={{transform: [{scale}]}}>
      <Picture name="tick" size={size} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ring: {borderColor: '#E0E0E0'}});
