import {useNavigation} from '@react-navigation/native';
import {useLayoutEffect, useRef, useState} from 'react';
import {useStayWhile} from '@/shared/hooks/useStayWhile';
import {dismissKeyboard} from '@/shared/ui/dismissKeyboard';
import {detach} from '../state/opening';

/**
 * Runs what a screen sends while the holder waits, one thing at a time. It is locked from the press until the outcome
 * is rendered: another press may come between the reply and the dialog that shows the outcome. With `holdsScreen`, the
 * header's arrow and the back key do nothing meanwhile.
 */
export function useTask(holdsScreen = false) {
  const navigation = useNavigation();
  const isLocked = useRef(false);
  // Each end sets a new record, so that the lock opens even if the work was over before it was rendered as busy.
  const [phase, setPhase] = useState({isBusy: false});

  useLayoutEffect(() => {
    if (!phase.isBusy) isLocked.current = false;
  }, [phase]);

  useStayWhile(() => holdsScreen && isLocked.current);

  /** `isFocused` is needed because a screen still receives presses while it slides away. */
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
