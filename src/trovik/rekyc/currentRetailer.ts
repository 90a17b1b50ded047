// The retailer whose re-KYC or shop update is being done.
import {setCustomerToken} from '@/trovik/core/session';
import type {RetailerRekycData} from '@/trovik/core/state/areas/rekyc';
import {dispatch, store} from '@/trovik/core/state/store';

/** From now on, the flow's requests are sent with the retailer's token. */
export function setCurrentRetailer(retailer: RetailerRekycData): void {
  setCustomerToken(retailer.authToken);
  dispatch.saveRetailerRekycData(retailer);
  dispatch.saveLatestCustomer(retailer.customerId);
}

export const currentRetailer = (): Partial<RetailerRekycData> => store.getState().retailerRekycData ?? {};
