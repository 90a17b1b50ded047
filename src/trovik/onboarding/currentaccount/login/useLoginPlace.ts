import {useRef} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import type {PinCodeDetails} from '@/trovik/core/state/areas/currentAccount';
import {getLocationDetails} from './getLocationDetails';

/** Where the agent is during the login. */
export function useLoginPlace() {
  const life = useLifetime();
  /** The position for the current customer, or the running request for it. Undefined after a failure. */
  const place = useRef<Promise<PinCodeDetails | undefined>>(undefined);
  const hasRetried = useRef(false);

  async function take() {
    const found = await getLocationDetails(life);
    if (!found) place.current = undefined;
    return found;
  }

  return {
    locate() {
      const taken = place.current ?? take();
      place.current = taken;
      return taken;
    },

    /** The next customer may be in another place. */
    forgetPlace() {
      place.current = undefined;
    },

    /** If the place has no pincode, the app tries again by itself, but only once on this screen. */
    async locateAgain(stay: AbortSignal) {
      const found = await getLocationDetails(stay);
      if (!found || found.pincode || hasRetried.current) return found;
      hasRetried.current = true;
      return getLocationDetails(stay);
    },
  };
}
