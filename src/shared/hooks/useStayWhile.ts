import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

/** While `isHeld` returns true, the user can't go back from this screen. Its own work may still replace it. */
export function useStayWhile(isHeld: () => boolean): void {
  const navigation = useNavigation();
  const mustStay = useEffectEvent(isHeld);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', leaving => {
        if (leaving.data.action.type === 'GO_BACK' && mustStay()) leaving.preventDefault();
      }),
    [navigation],
  );
}
