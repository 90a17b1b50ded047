import {MessageConst} from '@/trovik/texts/MessageConst';
import {currentApplication} from '../application';
import {CHANNEL, saveToCustomer} from '../retailerRequests';
import type {Shop} from './shopForm';

export function saveShopDetails(shopDetails: Shop, signal: AbortSignal) {
  const {appId, mobileNo} = currentApplication();
  return saveToCustomer('/shop-details', {
    headers: {...CHANNEL, apptype: MessageConst.APP_TYPE_VALUE, mobilenumber: mobileNo},
    body: {
      meta: {appId},
      data: {shopDetails, latlongBasedShopDetails: {...shopDetails, addressLine2: '', landMark: ''}},
    },
    signal,
  });
}
