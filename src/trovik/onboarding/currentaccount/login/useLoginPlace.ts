import {useRef, useState} from 'react';
import {useLifetime} from '../../../../shared/hooks/useLifetime';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import type {PinCodeDetails} from '../../../core/state/areas/currentAccount';
import {dispatch} from '../../../core/state/store';
import {getLocationDetails} from './getLocationDetails';

/** Where the login takes place. A new application does without a pincode; a resumed one needs it. */
export function useLoginPlace() {
  const life = useLifetime();
  const [place, setPlace] = useState<PinCodeDetails>();
  const hasRetried = useRef(false);

  const locate = useSingleRun(async () => {
    const found = await getLocationDetails(life);
    if (!found) return;
    setPlace(found);
    dispatch.caPinCodeDetails(found);
  });

  /** Only the screen's first miss is tried again without asking. */
  async function relocate(stay: AbortSignal) {
    const found = await getLocationDetails(stay);
    if (!found || found.pincode || hasRetried.current) return found;
    hasRetried.current = true;
    return getLocationDetails(stay);
  }

  return {place, locate, relocate};
}
