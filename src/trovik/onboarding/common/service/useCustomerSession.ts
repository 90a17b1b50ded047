import {useEffect} from 'react';
import {endCustomerSession} from '@/trovik/core/session';

/** For the first screen of a flow, which stays open beneath the others: when it closes, the customer's token and app type end. */
export function useCustomerSession(): void {
  useEffect(() => endCustomerSession, []);
}
