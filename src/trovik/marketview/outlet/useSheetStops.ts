// How the outlet's sheet follows a finger, and where it comes to rest.
import {useEffect, useRef, useState} from 'react';
import {Animated, type GestureResponderEvent} from 'react-native';

/** The parts of the screen that the sheet covers. */
export const STOPS = {low: 0.4, high: 0.99};

/** A finger that moves less means a press. */
const SLOP = 8;

/** A drag that is longer leads on to the next stop. */
const FAR_ENOUGH = 48;

/** `room` is the height of the screen. `offset` tells how far the sheet stands below its high stop. */
export function useSheetStops(room: number, onClose: () => void) {
  const [isHigh, setHigh] = useState(false);
  const [offset] = useState(() => new Animated.Value(room));
  const start = useRef(0);
  const low = room * (STOPS.high - STOPS.low);
  const rest = isHigh ? 0 : low;

  useEffect(() => slide(offset, rest), [offset, rest]);

  const way = ({nativeEvent}: GestureResponderEvent) => nativeEvent.pageY - start.current;

  function release(event: GestureResponderEvent) {
    const down = way(event);
    if (rest + down > low + FAR_ENOUGH) onClose();
    else if (isHigh ? down > FAR_ENOUGH : down < -FAR_ENOUGH) setHigh(!isHigh);
    else slide(offset, rest);
  }

  const handlers = {
    onStartShouldSetResponderCapture({nativeEvent}: GestureResponderEvent) {
      start.current = nativeEvent.pageY;
      return false;
    },
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponderCapture: (event: GestureResponderEvent) => Math.abs(way(event)) > SLOP,
    onResponderTerminationRequest: () => false,
    onResponderMove: (event: GestureResponderEvent) => offset.setValue(Math.max(0, rest + way(event))),
    onResponderRelease: release,
    onResponderTerminate: () => slide(offset, rest),
  };

  return {isHigh, toggle: () => setHigh(!isHigh), offset, handlers};
}

function slide(offset: Animated.Value, toValue: number): void {
  Animated.timing(offset, {toValue, duration: 200, useNativeDriver: true}).start();
}
