import {NavigationContext} from '@react-navigation/native';
import {use, useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';

/**
 * Calls `onPress` for the phone's back key while `isActive`; within a screen only while that is in front. The listener
 * that was added last is asked first. `onPress` gives true if it has handled the key: then no other listener is asked.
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
