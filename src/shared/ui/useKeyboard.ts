import {useEffect, useEffectEvent} from 'react';
import {Keyboard, type KeyboardMetrics} from 'react-native';

/** Calls `onShow` when the keyboard has opened or changed its size, and `onHide` when it has closed. */
export function useKeyboard(onShow: (keyboard: KeyboardMetrics) => void, onHide: () => void): void {
  const show = useEffectEvent(onShow);
  const hide = useEffectEvent(onHide);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({endCoordinates}) => show(endCoordinates));
    const hidden = Keyboard.addListener('keyboardDidHide', () => hide());
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
}
