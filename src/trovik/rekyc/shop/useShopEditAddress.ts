import {useOnEveryShow} from '@/shared/hooks/useOnShow';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {FromScreen} from '@/trovik/core/navigation/routeTypes';
import {store} from '@/trovik/core/state/store';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {shopEditRequests} from '../requestTables';
import {fromShopAddress, toShopAddress} from './shopAddress';
import {shopEditFields} from './shopFields';
import {getShopLists, saveShopAddress} from './shopRequests';
import {type ShopRules, useShopForm} from './useShopForm';

const rules: ShopRules = {
  load: (need, {findPlace}) =>
    Promise.all([
      need(['natureOfBusiness', 'tenureOfShop'], stay =>
        getShopLists(shopEditRequests.getStaticContent, stay),
      ),
      need(['place'], findPlace),
    ]),
  fields: shopEditFields,
  photoChecks: hasPhoto => [
    ['inside', () => !hasPhoto('inside'), text.SELECT_SHOP_IMAGES],
    ['outside', () => !hasPhoto('outside'), text.SELECT_SHOP_IMAGES],
  ],
  save: shop => saveShopAddress(toShopAddress(shop)),
  onSaved: () => openRoute('ShopEditSummary', {fromScreen: 'ShopEditAddressDetails'}),
};

export function useShopEditAddress(params: FromScreen) {
  const step = useShopForm(rules);

  useOnEveryShow(() => {
    if (params?.fromScreen !== 'ShopEditSummary') return;
    const {shopDisplayName: _, ...sent} = store.getState().shopDetailsData;
    step.form.fill(fromShopAddress(sent));
  });

  return step;
}
