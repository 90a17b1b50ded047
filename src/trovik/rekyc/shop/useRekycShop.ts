import {asText} from '../../../shared/asSent';
import {useOnFirstShow} from '../../../shared/hooks/useOnShow';
import {openRoute} from '../../core/navigation/openRoute';
import {fromSaved} from '../../onboarding/common/form/form';
import {useStepWork} from '../../onboarding/common/steps/useStepWork';
import type {OptionRow} from '../../onboarding/common/widgets/AppDropdown';
import {FieldLengthLimits} from '../../onboarding/common/widgets/FieldLengthLimits';
import {OnboardingConst as text} from '../../texts/OnboardingConst';
import {rekycRequests} from '../requestTables';
import {blankDetails, rekycFields, type Shop} from './shopFields';
import {checkDeviation, getSavedShop, getShopLists, type SavedShop, saveRekycShop} from './shopRequests';
import {type ShopRules, useShopForm} from './useShopForm';

const fromHere = {fromScreen: 'RetailerRekycShopDetail'};

const rules: ShopRules = {
  fields: rekycFields,
  // Photos that an earlier visit uploaded needn't be taken again.
  photoChecks: () => [['photos', ({fileRequestId}) => !fileRequestId, text.SELECT_SHOP_IMAGES]],
  longestAddress: FieldLengthLimits.MAX_125,
  save: saveRekycShop,
  onSaved: () => openRoute('RetailerRekycSummary', fromHere),
};

function toShop(saved: SavedShop, natures: OptionRow[]): Partial<Shop> {
  const details = fromSaved(blankDetails, saved);
  const nature =
    natures.find(({option}) => asText(option) === asText(saved.natureOfBusiness)) ?? natures.at(0);
  return {
    ...details,
    addressLine2: details.addressLine2.slice(0, rules.longestAddress),
    natureOfBusiness: nature?.value ?? '',
    natureOfBusinessId: nature?.option,
  };
}

export function useRekycShop() {
  const work = useStepWork();
  const step = useShopForm(rules);

  async function open(life: AbortSignal) {
    if (!(await checkDeviation(life, () => openRoute('RetailerRekycDashboard', fromHere)))) return;
    const lists = await getShopLists(rekycRequests.getConsentData, life);
    if (!lists.natureOfBusiness) return;
    step.setLists(lists);

    const saved = await getSavedShop(life);
    if (!saved) return;
    if (saved.city !== undefined && saved.docStatus === text.REKYC_REJECT_STATUS_CODE) {
      step.form.fill({rejectReason: asText(saved.reason) || text.NO_REASON});
    }
    if (saved.city && saved.pinCode) step.form.fill(toShop(saved, lists.natureOfBusiness));
    else await step.fillAddress(life);
  }

  useOnFirstShow(() => work(open));

  return step;
}
