// Bill payment in the merchant app.
import type {MerchantRoutes} from '../../../src/bbps/merchant/routeTypes';
import {billScenes} from '../billScenes';
import type {Stack} from '../scene';

/** Any name that the root doesn't know opens the biller form. */
const form = {screenName: 'biller_form', screenData: '{"subCategory":"ELECTRICITY"}'};

export const billMerchant: Stack<MerchantRoutes> = {
  ways: {
    "Merchant's bill categories": {screenName: 'pay_bill'},
    'Merchant pays a bill': form,
    'Merchant pays a bill, old flow': {
      ...form,
      answers: {'RNVTMUtilityBridge.getBankUtilitiesAdditionParameter': {isOldFlow: '1'}},
    },
  },
  scenes: {
    ...billScenes,
    VTMPayBillHomeComponent: {params: {screenProps: {subCategory: 'GAS'}}},
    TransactionHistoryComponent: {},
  },
};
