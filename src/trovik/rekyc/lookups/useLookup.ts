import {useState} from 'react';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {underLoader} from '@/trovik/core/overlays/underLoader';
import type {Lookup} from './statusRequests';

/** Looks a number up once, when the screen opens. `record` is the placeholder until the bank has sent a record. */
export function useLookup<Found>(lookUp: Lookup<Found>, mobileNo: string, placeholder: Found) {
  const [found, setFound] = useState<Found | null>();
  useOnFirstShow(async () => setFound(await underLoader(() => lookUp(mobileNo))));
  return {record: found ?? placeholder, hasNoData: found === null};
}
