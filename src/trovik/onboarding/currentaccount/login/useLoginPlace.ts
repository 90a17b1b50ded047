import {useRef} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import type {PinCodeDetails} from '@/trovik/core/state/areas/currentAccount';
import {getLocationDetails} from './getLocationDetails';

/** Where the login takes place. */
export function useLoginPlace() {
  const life = useLifetime();
  /** Taken for one customer, or being taken. After a miss there is none. */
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

    /** The next customer may stand elsewhere. */
    forgetPlace() {
      place.current = undefined;
    },

    /** Only the screen's first miss is tried again without asking. */
    async relocate(stay: AbortSignal) {
      const found = await getLocationDetails(stay);
      if (!found || found.pincode || hasRetried.current) return found;
      hasRetried.current = true;
      return getLocationDetails(stay);
    },
  };
}
