import {useRef, useState} from 'react';
import {useLifetime} from '../../../../shared/hooks/useLifetime';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import type {PinCodeDetails} from '../../../core/state/areas/currentAccount';
import {getLocationDetails} from './getLocationDetails';

/** Where the login takes place. */
export function useLoginPlace() {
  const life = useLifetime();
  const [place, setPlace] = useState<PinCodeDetails>();
  /** The place is that of the customer before. */
  const isFormer = useRef(false);
  const hasRetried = useRef(false);

  const locate = useSingleRun(async () => setPlace(await getLocationDetails(life)));

  async function currentPlace(stay: AbortSignal) {
    if (!isFormer.current) return place;
    const found = await getLocationDetails(stay);
    if (!found) return undefined;
    isFormer.current = false;
    setPlace(found);
    return found;
  }

  /** Only the screen's first miss is tried again without asking. */
  async function relocate(stay: AbortSignal) {
    const found = await getLocationDetails(stay);
    if (!found || found.pincode || hasRetried.current) return found;
    hasRetried.current = true;
    return getLocationDetails(stay);
  }

  return {
    place,
    locate,
    currentPlace,
    relocate,
    leavePlace() {
      isFormer.current = true;
    },
  };
}
