import {NavigationContext} from '@react-navigation/native';
import {use, useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';

/**
 * Hears the phone's back key while `isActive`, before who listened earlier; `onPress` gives true if it has dealt with
 * it. Within a screen it hears the key only while that screen is in front.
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
