import {useOnEveryShow, useOnFirstShow} from '../../../shared/hooks/useOnShow';
import {useSingleRun} from '../../../shared/hooks/useSingleRun';
import {openRoute} from '../../core/navigation/openRoute';
import type {FromScreen} from '../../core/navigation/routeTypes';
import {store} from '../../core/state/store';
import {useStepWork} from '../../onboarding/common/steps/useStepWork';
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
  const work = useStepWork();
  const step = useShopForm(rules);

  // Without its lists the form can't be completed, and the only other way to them is a new code from the retailer.
  const load = useSingleRun(() =>
    work(life =>
      Promise.all([
        step.lists.natureOfBusiness ??
          getShopLists(shopEditRequests.getStaticContent, life).then(step.setLists),
        step.fillAddress(life),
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
