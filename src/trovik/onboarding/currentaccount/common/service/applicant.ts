// The customer whom the requests after the OTP are about, and the headers that many of them share.
import {store} from '@/trovik/core/state/store';
import {Configs} from '../tables/Configs';

export function applicant() {
  const {caLogin, caAppId} = store.getState();
  return {mobileNumber: caLogin?.merchantNumber ?? '', appId: caAppId};
}

export const handleHeaders = (mobileNumber: string) => ({
  customerhandlenumber: mobileNumber,
  customerhandletype: Configs.CUST_HANDLER_MOBILE,
});

export const contentHeaders = {contentid: Configs.CA__CONTENT_ID, channel: Configs.CA_CHANNEL};
