import {getAddress, getLatLong} from '../../../core/phone/positions';
import type {PinCodeDetails} from '../../../core/state/areas/currentAccount';

/** Where the agent stands; nothing once the user has been told why not, or `life` has ended. The address may be empty. */
export async function getLocationDetails(life: AbortSignal): Promise<PinCodeDetails | undefined> {
  const position = await getLatLong(life);
  if (!position || life.aborted) return undefined;
  const {latitude, longitude} = position;
  const {address, city, mystate, pin, district, country} = await getAddress(latitude, longitude);
  if (life.aborted) return undefined;
  return {
    latitude,
    longitude,
    officeAddress2: address,
    city,
    state: mystate,
    // The host may give null, which a request's header would spell out.
    pincode: pin ?? undefined,
    district,
    country,
    address,
  };
}
