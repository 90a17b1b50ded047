import {useBillerForm} from '@/bbps/common/biller/useBillerForm';
import * as host from '@/host/RNVTMUtilityBridgeRetailer';
import {fetchBills} from './billActions';
import {Constants} from './Constants';
import {formRules} from './form/formRules';
import {loadBillerPage} from './requests/billRequests';
import type {RetailerScreenProps} from './routeTypes';

export function useRetailerBillerForm({
  route: {params},
  navigation,
}: RetailerScreenProps<'VTMPayBillHomeComponent'>) {
  const subCategory = params.mspscreen ? Constants.MSP_BBPS_SUBSCRIPTION : (params.subCategory ?? '');
  return useBillerForm({
    rules: formRules,
    version: Constants.version,
    host,
    loadPage: () => loadBillerPage(subCategory),
    enterAmount: (entry, {paymentChannel}) =>
      navigation.navigate('EnterAmountComponent', {...entry, paymentChannel}),
    fetchBill: (payload, status, {paymentChannel}) =>
      fetchBills(subCategory, payload, {status, navigation, paymentChannel}),
  });
}
