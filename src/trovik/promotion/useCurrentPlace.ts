import {useState} from 'react';
import {useLifetime} from '../../shared/hooks/useLifetime';
import {useOnFirstShow} from '../../shared/hooks/useOnShow';
import {underLoader} from '../core/overlays/underLoader';
import type {GeoPosition} from '../core/phone/positionHolder';
import {getAddress, refreshLocation} from '../core/phone/positions';

export interface Place {
  address: string;
  pincode: string;
}

export const nowhere: Place = {address: '', pincode: ''};

/** What the host can't tell in time is empty. */
async function placeAt({latitude, longitude}: GeoPosition): Promise<Place> {
  const {address, pin} = await getAddress(latitude, longitude);
  return {address: address ?? '', pincode: pin ?? ''};
}

/** For a step: where the phone is, or nothing once the user has been told why it has no position. */
export async function findPlace(life: AbortSignal): Promise<{place: Place} | undefined> {
  const position = await refreshLocation(life);
  return position && {place: await placeAt(position)};
}

/**
 * For a popup: where the phone is when it opens; empty until that is known. The loader covers the search for the
 * position only, and once `handedOver` has ended it is another's to switch off.
 */
export function useCurrentPlace(handedOver: AbortSignal): Place {
  const life = useLifetime();
  const [place, setPlace] = useState(nowhere);

  useOnFirstShow(async () => {
    const position = await underLoader(refreshLocation, handedOver);
    const found = position && (await placeAt(position));
    if (found && !life.aborted) setPlace(found);
  });

  return place;
}
