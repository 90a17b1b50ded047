import {onSessionEnd} from '../../../core/session';
import {currentAccountCustomer} from '../../../core/state/areas/currentAccount';
import {currentAccountDetails} from '../../../core/state/areas/currentAccountDetails';
import {store} from '../../../core/state/store';
import {removeCustomerSession} from '../service/customerSession';

const rows = Object.values({...currentAccountCustomer, ...currentAccountDetails});

/** Nothing of one customer may be shown or sent for the next. */
export function forgetCustomer(): Promise<void> {
  for (const {type, field, initial} of rows) store.dispatch({type, [field]: initial});
  return removeCustomerSession();
}

// If the key store fails here, the next login tries again before it sends anything.
onSessionEnd(() => void removeCustomerSession().catch(() => undefined));
