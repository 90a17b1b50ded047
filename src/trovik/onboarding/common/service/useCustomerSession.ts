import {useEffect} from 'react';
import {endCustomerSession} from '@/trovik/core/session';

/**
 * For the first screen of a flow, which stays open beneath the others. When it closes, the customer's token and app
 * type are deleted.
 */
export function useCustomerSession(): void {
  useEffect(() => endCustomerSession, []);
}
