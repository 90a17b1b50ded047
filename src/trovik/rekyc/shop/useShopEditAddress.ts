import {useOnEveryShow, useOnFirstShow} from '../../../shared/hooks/useOnShow';
import {useSingleRun} from '../../../shared/hooks/useSingleRun';
import {useTimeInFront} from '../../../shared/hooks/useTimeInFront';
import {openRoute} from '../../core/navigation/openRoute';
import type {FromScreen} from '../../core/navigation/routeTypes';
import {underLoader} from '../../core/overlays/underLoader';
import {store} from '../../core/state/store';
import {OnboardingConst as text} from '../../texts/OnboardingConst';
import {shopEditRequests} from '../requestTables';
import {fromShopAddress, toShopAddress} from './shopAddress';
import {shopEditFields} from './shopFields';
import {getShopLists, saveShopAddress} from './shopRequests';
import {type ShopRules, useShopForm} from './useShopForm';

const rules: ShopRules = {
  fields: shopEditFields,
  photoChecks: hasPhoto => [
    ['inside', () => !hasPhoto('inside'), text.SELECT_SHOP_IMAGES],
    ['outside', () => !hasPhoto('outside'), text.SELECT_SHOP_IMAGES],
  ],
  save: shop => saveShopAddress(toShopAddress(shop)),
  onSaved: () => openRoute('ShopEditSummary', {fromScreen: 'ShopEditAddressDetails'}),
};

export function useShopEditAddress(params: FromScreen) {
  const inFront = useTimeInFront();
  const step = useShopForm(rules);

  // Without its lists the form can't be completed, and the only other way to them is a new code from the retailer.
  const load = useSingleRun(() =>
    underLoader(() =>
      Promise.all([
        step.lists.natureOfBusiness ??
          getShopLists(shopEditRequests.getStaticContent, inFront()).then(step.setLists),
        step.fillAddress(inFront()),
      ]),
    ),
  );

  useOnFirstShow(load);

  useOnEveryShow(() => {
    if (params?.fromScreen !== 'ShopEditSummary') return;
    const {shopDisplayName: _, ...sent} = store.getState().shopDetailsData;
    step.form.fill(fromShopAddress(sent));
  });

  return {step, retry: load};
}
