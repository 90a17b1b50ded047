// Bill payment in the merchant app.
import type {MerchantRoutes} from '@/bbps/merchant/routeTypes';
import {billScenes, rightsOf} from '../billScenes';
import type {Stack} from '../scene';

/** Any `screenName` that the root doesn't know opens the biller form. */
const form = {screenName: 'biller_form', screenData: '{"subCategory":"ELECTRICITY"}'};

const rights = rightsOf(
  'Merchant',
  'bbps_onboarding',
  [
    'may ask for the rights',
    'profile incomplete',
    'request in progress',
    'request delayed',
    'upgrade needed',
    'request failed',
  ],
  merchantMsisdn => ({'RNVTMUtilityBridge.getbankUtilitiesParams': {merchantMsisdn}}),
);

export const billMerchant: Stack<MerchantRoutes> = {
  ways: {
    "Merchant's bill categories": {screenName: 'pay_bill'},
    'Merchant pays a bill': form,
    'Merchant pays a bill, old flow': {
      ...form,
      answers: {'RNVTMUtilityBridge.getBankUtilitiesAdditionParameter': {isOldFlow: '1'}},
    },
    "Merchant's payment history": {screenName: 'transaction_history'},
    'Merchant: registered': {screenName: 'bbps_onboarding'},
    ...rights.ways,
  },
  scenes: {
    ...billScenes,
    ...rights.scenes,
    VTMPayBillHomeComponent: {params: {screenProps: {subCategory: 'GAS'}}},
    TransactionHistoryComponent: {},
  },
};
