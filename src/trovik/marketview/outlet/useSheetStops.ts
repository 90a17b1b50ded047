// How the outlet's sheet follows a finger, and where it stops.
import {useEffect, useRef, useState} from 'react';
import {Animated, type GestureResponderEvent} from 'react-native';

/** The share of the screen's height that the sheet covers at each stop. */
export const STOPS = {low: 0.4, high: 0.99};

/** In points. If the finger moves less, it is a press. */
const SLOP = 8;

/** In points. A longer drag moves the sheet to the next stop. */
const FAR_ENOUGH = 48;

/** `room` is the height of the screen. `offset` is the sheet's distance below its high stop. */
export function useSheetStops(room: number, onClose: () => void) {
  const [isHigh, setHigh] = useState(false);
  const [offset] = useState(() => new Animated.Value(room));
  const start = useRef(0);
  const low = room * (STOPS.high - STOPS.low);
  const rest = isHigh ? 0 : low;

  useEffect(() => slide(offset, rest), [offset, rest]);

  const dragged = ({nativeEvent}: GestureResponderEvent) => nativeEvent.pageY - start.current;

  function release(event: GestureResponderEvent) {
    const down = dragged(event);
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
    onMoveShouldSetResponderCapture: (event: GestureResponderEvent) => Math.abs(dragged(event)) > SLOP,
    onResponderTerminationRequest: () => false,
    onResponderMove: (event: GestureResponderEvent) => offset.setValue(Math.max(0, rest + dragged(event))),
    onResponderRelease: release,
    onResponderTerminate: () => slide(offset, rest),
  };

  return {isHigh, toggle: () => setHigh(!isHigh), offset, handlers};
}

function slide(offset: Animated.Value, toValue: number): void {
  Animated.timing(offset, {toValue, duration: 200, useNativeDriver: true}).start();
}
