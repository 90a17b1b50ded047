import {NavigationContext} from '@react-navigation/native';
import {use, useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';

/**
 * Calls `onPress` for the phone's back key while `isActive`, within a screen only while that screen is in front. The
 * newest listener is asked first. `onPress` returns true if it has handled the key: then no other listener is asked.
 */
export function useBackKey(isActive: boolean, onPress: () => boolean): void {
  const screen = use(NavigationContext);
  const onKey = useEffectEvent(() => (screen?.isFocused() ?? true) && onPress());
  useEffect(() => {
    if (!isActive) return;
    const key = BackHandler.addEventListener('hardwareBackPress', () => onKey());
    return () => key.remove();
  }, [isActive]);
}
