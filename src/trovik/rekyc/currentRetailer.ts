// The retailer whose re-KYC or shop update is under way.
import {setCustomerToken} from '@/trovik/core/session';
import type {RetailerRekycData} from '@/trovik/core/state/areas/rekyc';
import {dispatch, store} from '@/trovik/core/state/store';

/** From now on the flow's requests go out with the retailer's token. */
export function admitRetailer(retailer: RetailerRekycData): void {
  setCustomerToken(retailer.authToken);
  dispatch.saveRetailerRekycData(retailer);
}

export const currentRetailer = (): Partial<RetailerRekycData> => store.getState().retailerRekycData ?? {};
