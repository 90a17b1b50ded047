import {useEffect, useRef} from 'react';
import {openRoute} from '../core/navigation/openRoute';
import {dispatch, useAppState} from '../core/state/store';

/**
 * Leaves for the sign-in when a failure's popup asks for it, unless the user `staysOn`. What was asked before the
 * screen opened is void.
 */
export function useReturnToLogin(staysOn = false) {
  const asked = useAppState('gotoLogin');
  const isOpen = useRef(false);
  useEffect(() => {
    if (asked) {
      dispatch.gotoLoginScreen(false);
      if (isOpen.current && !staysOn) openRoute('login');
    }
    isOpen.current = true;
  }, [asked, staysOn]);
}
