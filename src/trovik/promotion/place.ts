// Where the phone is. The registration sends it as the address of the distributor's office.
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {getAddress, refreshLocation} from '@/trovik/core/phone/positions';

export interface Place {
  address: string;
  pincode: string;
}

export const unknownPlace: Place = {address: '', pincode: ''};

/** What the host doesn't tell in time is left empty. */
export async function placeAt({latitude, longitude}: GeoPosition): Promise<Place> {
  const {address, pin} = await getAddress(latitude, longitude);
  return {address: address ?? '', pincode: pin ?? ''};
}

/** Returns nothing if there is no position, and the user has been told why. */
export async function findPlace(signal: AbortSignal): Promise<{place: Place} | undefined> {
  const position = await refreshLocation(signal);
  return position && {place: await placeAt(position)};
}
