import {useEffect, useState} from 'react';
import {Animated} from 'react-native';
import {Picture} from './pictures';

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
