// Bill payment in the retailer app.
import type {RetailerRoutes} from '../../../src/bbps/retailer/routeTypes';
import {retailerRecord} from '../../host/modules/retailerHost';
import {billScenes} from '../billScenes';
import type {Stack} from '../scene';

export const billRetailer: Stack<RetailerRoutes> = {
  ways: {
    'Retailer pays a bill': {screenName: 'retailer_app'},
    'Retailer pays a bill, old flow': {
      screenName: 'retailer_app',
      answers: {
        'RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter': {...retailerRecord, isOldFlow: '1'},
      },
    },
    'Retailer pays a subscription': {screenName: 'insurance_msp', screenData: 'COVER'},
  },
  scenes: {...billScenes, VTMPayBillHomeComponent: {params: {subCategory: 'GAS'}}},
};
