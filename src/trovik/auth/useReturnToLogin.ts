import {useEffect, useEffectEvent, useRef} from 'react';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {dispatch, useAppState} from '@/trovik/core/state/store';

/**
 * Leaves for the sign-in when a failure's popup asks for it, unless the user `staysOn`. What was asked before the
 * screen opened is void.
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
