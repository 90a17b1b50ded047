import {useNavigation} from '@react-navigation/native';
import {useEffect, useLayoutEffect, useRef, useState} from 'react';
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';
import {detach} from '../state/opening';

/**
 * What a screen sends while the holder waits, one thing at a time. It locks in the press itself, and stays locked
 * until the outcome is drawn: a press may come between the reply and the dialog that tells of it.
 * With `holdsScreen` the header's arrow and the back key do nothing meanwhile.
 */
export function useTask(holdsScreen = false) {
  const navigation = useNavigation();
  const isLocked = useRef(false);
  // A new record at every end, also for work that was over before it was drawn as busy.
  const [phase, setPhase] = useState({isBusy: false});

  useLayoutEffect(() => {
    if (!phase.isBusy) isLocked.current = false;
  }, [phase]);

  useEffect(() => {
    if (!holdsScreen) return;
    return navigation.addListener('beforeRemove', leaving => {
      // The work itself may lead on.
      if (isLocked.current && leaving.data.action.type === 'GO_BACK') leaving.preventDefault();
    });
  }, [navigation, holdsScreen]);

  /** A screen still hears presses while it slides away. */
  const takesPress = () => !isLocked.current && navigation.isFocused();

  function start(work: () => Promise<unknown>): void {
    if (!takesPress()) return;
    isLocked.current = true;
    dismissKeyboard();
    setPhase({isBusy: true});
    detach(() => work().finally(() => setPhase({isBusy: false})));
  }

  return {isBusy: phase.isBusy, takesPress, start};
}
