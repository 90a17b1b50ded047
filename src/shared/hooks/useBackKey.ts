import {useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';

/** Hears the phone's back key while `isActive`, before who listened earlier; `onPress` gives true if it has dealt with it. */
export function useBackKey(isActive: boolean, onPress: () => boolean): void {
  const onKey = useEffectEvent(onPress);
  useEffect(() => {
    if (!isActive) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => onKey());
    return () => key.remove();
  }, [isActive]);
}
