// Bill payment in the retailer app.
import type {RetailerRoutes} from '../../../src/bbps/retailer/routes';
import type {Stack} from '../scene';

export const billRetailer: Stack<RetailerRoutes> = {
  ways: {'Retailer pays a bill': {screenName: 'retailer_app'}},
  scenes: {
    VTMUtilityComponent: {},
    BBPSOnboardingComponent: {},
    VTMPayBillHomeComponent: {params: {subCategory: 'ELECTRICITY'}},
  },
};
