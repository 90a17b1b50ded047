// Fills in the part of an address that isn't typed: it comes from the phone's position, or from a PIN code.
import {asText} from '@/shared/asSent';
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {getAddress} from '@/trovik/core/phone/positions';
import type {Form} from '../form/form';
import {refreshServicePosition} from '../service/servicePosition';
import type {PlaceAnswer} from './pincodeRequests';

interface Lookup<Values> {
  /** Asks the bank for the city and state of a PIN code. Only this function can tell the user of a failure. */
  lookUp: (pin: string, signal?: AbortSignal) => Promise<PlaceAnswer | null>;
  /** Returns the fields to write. `values` is the form as it is when the bank has answered. */
  toFields: (place: {city: string; state: string}, values: Values) => Partial<Values>;
  /** Once this signal has ended, a result changes nothing. */
  signal?: AbortSignal;
}

async function fillPlace<Values>(
  form: Form<Values>,
  pin: string,
  lookup: Lookup<Values>,
  isCurrent = () => true,
) {
  const place = await lookup.lookUp(pin, lookup.signal);
  if (lookup.signal?.aborted || !isCurrent()) return 'stopped';
  if (!place) return 'lost';
  if (place === 'refused') return 'refused';
  form.fill(lookup.toFields({city: asText(place.city), state: asText(place.state)}, form.values()));
  return 'filled';
}

/**
 * "stopped": there was no position, and the user has been told; or nobody waits for the result any more. "noPin": the
 * host found no PIN code in time. "refused": the PIN code is incomplete, or the bank doesn't know it. "lost": the bank
 * hasn't answered.
 */
export type FillResult = 'filled' | 'stopped' | 'noPin' | 'refused' | 'lost';

interface HostAddress {
  pin: string;
  address: string;
}

interface PositionLookup<Values> extends Omit<Lookup<Values>, 'toFields'> {
  toFields: (found: HostAddress & {city: string; state: string}, values: Values) => Partial<Values>;
  /** Called when the host has found a PIN code, before the bank is asked about it. */
  onHostAddress?: (hostAddress: HostAddress) => void;
  /** Takes the phone's position. Given by a flow whose requests don't go through the request service. */
  refresh?: (signal?: AbortSignal) => Promise<GeoPosition | undefined>;
}

export async function fillFromPosition<Values>(
  form: Form<Values>,
  {refresh = refreshServicePosition, onHostAddress, toFields, ...lookup}: PositionLookup<Values>,
): Promise<FillResult> {
  const position = await refresh(lookup.signal);
  if (!position) return 'stopped';
  const {pin, address} = await getAddress(position.latitude, position.longitude);
  if (lookup.signal?.aborted) return 'stopped';
  if (!pin) return 'noPin';
  const hostAddress = {pin: String(pin), address: address ?? ''};
  onHostAddress?.(hostAddress);
  return fillPlace(form, hostAddress.pin, {
    ...lookup,
    toFields: (place, values) => toFields({...hostAddress, ...place}, values),
  });
}

/** Looks up the PIN code in the field `name`. The reply counts only if the field still holds the same PIN code. */
export async function fillFromPin<Values>(
  form: Form<Values>,
  name: keyof Values,
  lookup: Lookup<Values>,
): Promise<FillResult> {
  const pin = String(form.values()[name]);
  return /^\d{6}$/.test(pin) ? fillPlace(form, pin, lookup, () => form.values()[name] === pin) : 'refused';
}
