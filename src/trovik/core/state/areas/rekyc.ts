// Retailer re-KYC and shop-address update.
import {key} from '../key';

export const rekyc = {
  retailerRekycData: key('saveRetailerRekycData', 'SAVE_RETAILER_REKYC_DATA', undefined as unknown),
  shopDetailsData: key('saveShopDetailsData', 'SAVE_SHOP_DETAILS_DATA', {} as object),
};
