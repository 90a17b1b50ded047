import {getAddress, getLatLong} from '@/trovik/core/phone/positions';
import type {PinCodeDetails} from '@/trovik/core/state/areas/currentAccount';

/**
 * Where the agent is. Undefined if `signal` has ended, or if there is no position: the user has been told why. The
 * address may be empty.
 */
export async function getLocationDetails(signal: AbortSignal): Promise<PinCodeDetails | undefined> {
  const position = await getLatLong(signal);
  if (!position || signal.aborted) return undefined;
  const {latitude, longitude} = position;
  const {address, city, mystate, pin, district, country} = await getAddress(latitude, longitude);
  if (signal.aborted) return undefined;
  return {
    latitude,
    longitude,
    officeAddress2: address,
    city,
    state: mystate,
    // The host may give null, which a request's header would send as the text "null".
    pincode: pin ?? undefined,
    district,
    country,
    address,
  };
}
