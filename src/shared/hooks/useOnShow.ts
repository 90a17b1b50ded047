import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/** Runs once, when the screen opens. */
export function useOnFirstShow(run: () => unknown): void {
  const onShow = useEffectEvent(run);
  useEffect(() => void onShow(), []);
}

/** Runs when the screen opens, and whenever it comes to the front again. */
export function useOnEveryShow(run: () => unknown): void {
  const isInFront = useIsFocused();
  const onShow = useEffectEvent(run);
  useEffect(() => {
    if (isInFront) onShow();
  }, [isInFront]);
}
