import {useBillerForm} from '@/bbps/common/biller/useBillerForm';
import * as host from '@/host/RNVTMUtilityBridge';
import {fetchBills} from './billActions';
import {formRules} from './formRules';
import {loadBillerPage} from './requests/billRequests';
import type {MerchantScreenProps} from './routeTypes';
import {categoryIn} from './screenData';

export function useMerchantBillerForm({route, navigation}: MerchantScreenProps<'VTMPayBillHomeComponent'>) {
  const category = categoryIn(route.params?.screenProps);
  return useBillerForm({
    rules: formRules,
    version: category.version,
    host,
    unsentKeys: ['state', 'isOldFlow', 'isBBPS', 'subCategory'],
    loadPage: life => loadBillerPage(category, life),
    onLoaded: ({title}) => navigation.setParams({title}),
    enterAmount: entry => navigation.navigate('EnterAmountComponent', entry),
    fetchBill: (payload, status) => fetchBills(category, payload, {status, navigation}),
  });
}
