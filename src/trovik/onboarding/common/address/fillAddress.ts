// The part of an address that isn't typed: it comes from where the phone is, or from a PIN code.
import {asText} from '@/shared/asSent';
import type {GeoPosition} from '@/trovik/core/phone/positionHolder';
import {getAddress} from '@/trovik/core/phone/positions';
import type {Form} from '../form/form';
import {refreshServicePosition} from '../service/servicePosition';
import type {PlaceAnswer} from './pincodeRequests';

interface Lookup<Values> {
  /** The bank's city and state for a PIN code; it tells the user of its own failures, or doesn't. */
  lookUp: (pin: string, signal?: AbortSignal) => Promise<PlaceAnswer>;
  /** The fields that the result goes into, given the form as it is by then. No other field is touched. */
  toFields: (place: {city: string; state: string}, values: Values) => Partial<Values>;
  /** Once it has ended, a result changes nothing. */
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
 * "stopped": without a position, of which the user has been told, or too late. "noPin": the host found none in time.
 * "refused" and "lost": the bank doesn't know the PIN code, or hasn't answered.
 */
export type FillResult = 'filled' | 'stopped' | 'noPin' | 'refused' | 'lost';

interface HostAddress {
  pin: string;
  address: string;
}

interface PositionLookup<Values> extends Omit<Lookup<Values>, 'toFields'> {
  toFields: (found: HostAddress & {city: string; state: string}, values: Values) => Partial<Values>;
  /** Told as soon as the host has answered, before the bank is asked. */
  onHostAddress?: (hostAddress: HostAddress) => void;
  /** For a flow whose requests send another position than the request service's. */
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

/** For the six characters in the field `name`. The reply counts only while the field still holds them. */
export async function fillFromPin<Values>(
  form: Form<Values>,
  name: keyof Values,
  lookup: Lookup<Values>,
): Promise<FillResult> {
  const pin = String(form.values()[name]);
  return /^\d{6}$/.test(pin) ? fillPlace(form, pin, lookup, () => form.values()[name] === pin) : 'refused';
}
