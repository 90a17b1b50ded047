// Where the phone is: the registration carries it as the address of the distributor's office.
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {getAddress, refreshLocation} from '@/trovik/core/phone/positions';

export interface Place {
  address: string;
  pincode: string;
}

export const nowhere: Place = {address: '', pincode: ''};

/** What the host can't tell in time is empty. */
export async function placeAt({latitude, longitude}: GeoPosition): Promise<Place> {
  const {address, pin} = await getAddress(latitude, longitude);
  return {address: address ?? '', pincode: pin ?? ''};
}

/** Gives nothing once the user has been told why there is no position. */
export async function findPlace(signal: AbortSignal): Promise<{place: Place} | undefined> {
  const position = await refreshLocation(signal);
  return position && {place: await placeAt(position)};
}
