import {useEffect} from 'react';
import {setCustomerToken} from '../../../core/session';

/** For the first screen of a flow, which stays open beneath the others: when it closes, the customer's token ends. */
export function useCustomerSession(): void {
  useEffect(() => () => setCustomerToken(undefined), []);
}
