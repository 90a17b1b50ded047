import {onSessionEnd} from '@/trovik/core/session';
import {currentAccountCustomer} from '@/trovik/core/state/areas/currentAccount';
import {currentAccountDetails} from '@/trovik/core/state/areas/currentAccountDetails';
import {resetAreas} from '@/trovik/core/state/store';
import {removeCustomerSession} from '../service/customerSession';

/** Nothing of one customer may be shown or sent for the next. */
export function forgetCustomer(): Promise<void> {
  resetAreas(currentAccountCustomer, currentAccountDetails);
  return removeCustomerSession();
}

// If the key store fails here, the next login tries again before it sends anything.
onSessionEnd(() => void removeCustomerSession().catch(() => undefined));
