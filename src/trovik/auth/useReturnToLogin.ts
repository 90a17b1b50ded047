import {useEffect, useEffectEvent, useRef} from 'react';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch, useAppState} from '@/trovik/core/state/store';

/**
 * Opens the sign-in when the user closes the popup of a failure, or when the session ends, unless `staysOn` returns
 * true. What was requested before this screen opened is ignored.
 */
export function useReturnToLogin(staysOn = () => false) {
  const asked = useAppState('gotoLogin');
  const isOpen = useRef(false);
  const leave = useEffectEvent(() => {
    dispatch.gotoLoginScreen(false);
    if (isOpen.current && !staysOn()) openRoute('login');
  });
  useEffect(() => {
    if (asked) leave();
    isOpen.current = true;
  }, [asked]);
}
