// Bill payment in the merchant app.
import type {MerchantRoutes} from '../../../src/bbps/merchant/routes';
import type {Stack} from '../scene';

export const billMerchant: Stack<MerchantRoutes> = {
  ways: {'Merchant pays a bill': {screenName: 'pay_bill'}},
  scenes: {
    VTMPayBillHomeComponent: {},
    VTMUtilityComponent: {},
    BBPSOnboardingComponent: {},
    TransactionHistoryComponent: {},
  },
};
