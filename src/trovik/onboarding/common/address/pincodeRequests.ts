import {isAnswered, type Outcome, type ToldOutcome} from '@/trovik/core/requests/outcome';
import {runRequest} from '../service/runRequest';

export interface Place {
  city?: string | number | null;
  state?: string | number | null;
}

/** "refused": the bank doesn't know the PIN code. Nothing: the bank hasn't answered. */
export type PlaceAnswer = Place | 'refused' | undefined;

export function placeOf(outcome: Outcome<Place | undefined> | ToldOutcome<Place | undefined>): PlaceAnswer {
  if (outcome.end === 'accepted') return outcome.value ?? {};
  return isAnswered(outcome) ? 'refused' : undefined;
}

export const getAddressFromPincode = async (pin: string, signal?: AbortSignal) =>
  placeOf(await runRequest<Place>({endpoint: 'getAddress', id: pin, signal}));
