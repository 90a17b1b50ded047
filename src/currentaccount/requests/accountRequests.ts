// Requests about the holder's accounts that several screens make, each with its own events.
import type {RequestEvents} from '../constants/FCont';
import {URL} from '../constants/URL';
import type {CustomerProfile} from '../state/customerProfile';
import type {DoriBalance} from '../state/store';
import {caHttpClient} from './caHttpClient';
import type {CaServiceResponse} from './replies';

/** Checks the passcode as well. */
export const getProfileWithPasscode = (mpin: string, events: RequestEvents) =>
  caHttpClient.post<CaServiceResponse<CustomerProfile>>(URL.CA_API_MPIN, {mpin}, {events});

export const getDoriBalance = (events: RequestEvents) =>
  caHttpClient.get<CaServiceResponse<DoriBalance>>(URL.SSF_BALANCE, {
    headers: {'Content-Type': 'application/json'},
    events,
  });
