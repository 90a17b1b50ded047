/*
 * Feeds the shared biller form with the merchant app's rules, host and requests. The category read
 * from the route decides which page is loaded, and the form then leads either on to the amount
 * entry or into a bill request that reports through the form's status.
 */
import {useBillerForm} from '@/bbps/common/biller/useBillerForm';
import * as host from '@/host/RNVTMUtilityBridge';
import {asText} from '@/shared/asSent';
import {useTitle} from '@/shared/hooks/useTitle';
import {fetchBills} from './billActions';
import {formRules} from './form/formRules';
import {loadBillerPage} from './requests/billRequests';
import type {MerchantScreenProps} from './routeTypes';
import {categoryIn, screenDataValue} from './screenData';

export function useMerchantBillerForm({route, navigation}: MerchantScreenProps<'VTMPayBillHomeComponent'>) {
  const screenProps = route.params?.screenProps;
  const category = categoryIn(screenProps);
  const billerForm = useBillerForm({
    rules: formRules,
    version: category.version,
    host,
    unsentKeys: ['state', 'isOldFlow', 'isBBPS', 'subCategory'],
    loadPage: life => loadBillerPage(category, life),
    enterAmount: entry => navigation.navigate('EnterAmountComponent', entry),
    fetchBill: (payload, status) => fetchBills(category, payload, {status, navigation}),
  });
  // While the page has no title, the route's subCategory stands in for it.
  useTitle(asText(billerForm.page.title) || screenDataValue(screenProps, 'subCategory'));
  return billerForm;
}
