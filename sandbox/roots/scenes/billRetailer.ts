// Bill payment in the retailer app.
import type {RetailerRoutes} from '@/bbps/retailer/routeTypes';
import {retailerRecord} from '../../host/modules/retailerHost';
import {billScenes, rightsOf} from '../billScenes';
import type {Stack} from '../scene';

const rights = rightsOf(
  'Retailer',
  'retailer_app',
  ['may ask for the rights', 'profile incomplete', 'request in progress', 'request delayed'],
  customerId => ({
    'RNVTMUtilityBridgeRetailer.getBankUtilitiesAdditionParameter': {...retailerRecord, customerId},
  }),
);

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
    ...rights.ways,
  },
  scenes: {...billScenes, ...rights.scenes, VTMPayBillHomeComponent: {params: {subCategory: 'GAS'}}},
};
