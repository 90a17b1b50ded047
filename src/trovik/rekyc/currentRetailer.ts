// The retailer whose re-KYC or shop update is being done.
import {currentCustomerLogin, renewToken, setCustomerToken} from '@/trovik/core/session';
import type {RetailerRekycData} from '@/trovik/core/state/areas/rekyc';
import {dispatch, store} from '@/trovik/core/state/store';

/** From now on, the flow's requests are sent with the retailer's token. */
export function setCurrentRetailer(retailer: RetailerRekycData): void {
  setCustomerToken(retailer.authToken);
  dispatch.saveRetailerRekycData(retailer);
  dispatch.saveLatestCustomer(retailer.customerId);
}

export const currentRetailer = (): Partial<RetailerRekycData> => store.getState().retailerRekycData ?? {};

/** Returns to the token that came with the accepted OTP, even if an upload has renewed it since. */
export function restoreToken(): void {
  const {authToken} = currentRetailer();
  const login = currentCustomerLogin();
  if (authToken && login) renewToken(authToken, login);
}
