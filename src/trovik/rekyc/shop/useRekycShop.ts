import {asText} from '@/shared/asSent';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {isAnswered} from '@/trovik/core/requests/outcome';
import {fromSaved} from '@/trovik/onboarding/common/form/form';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {FieldLengthLimits} from '@/trovik/onboarding/common/widgets/FieldLengthLimits';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {rekycRequests} from '../requestTables';
import {blankDetails, rekycFields, type Shop} from './shopFields';
import {checkDeviation, getSavedShop, getShopLists, type SavedShop, saveRekycShop} from './shopRequests';
import {type ShopRules, useShopForm} from './useShopForm';

const fromHere = {fromScreen: 'RetailerRekycShopDetail'};
const longestAddress = FieldLengthLimits.MAX_125;

function toShop(saved: SavedShop, natures: OptionRow[]): Partial<Shop> {
  const details = fromSaved(blankDetails, saved);
  const nature =
    natures.find(({option}) => asText(option) === asText(saved.natureOfBusiness)) ?? natures.at(0);
  return {
    ...details,
    addressLine2: details.addressLine2.slice(0, longestAddress),
    natureOfBusiness: nature?.value ?? '',
    natureOfBusinessId: nature?.option,
  };
}

const isAtShop = async (stay: AbortSignal) =>
  (await checkDeviation(stay, () => openRoute('RetailerRekycDashboard', fromHere)))
    ? ({isAtShop: true} as const)
    : undefined;

const load: ShopRules['load'] = async (need, {form, findPlace}) => {
  if (!(await need(['isAtShop'], isAtShop))) return;
  if (!(await need(['natureOfBusiness'], stay => getShopLists(rekycRequests.getConsentData, stay)))) return;

  let isStopped = false;
  await need(['saved'], async (stay, {natureOfBusiness = []}) => {
    const outcome = await getSavedShop(stay);
    isStopped = outcome.end === 'stopped';
    if (!isAnswered(outcome)) return undefined;
    const saved = (outcome.end === 'accepted' && outcome.value) || {};
    if (saved.city !== undefined && asText(saved.docStatus) === text.REKYC_REJECT_STATUS_CODE) {
      form.restore({rejectReason: asText(saved.reason) || text.NO_REASON});
    }
    if (!saved.city || !saved.pinCode) return {saved};
    const {addressLine2, pinCode, city, state, ...details} = toShop(saved, natureOfBusiness);
    // The address can't be typed: if it is missing, address, PIN code, city and state come from the position.
    form.restore(addressLine2 ? {...details, addressLine2, pinCode, city, state} : details);
    return {saved, place: addressLine2 ? 'filled' : undefined};
  });
  if (!isStopped) await need(['place'], findPlace);
};

const rules: ShopRules = {
  load,
  fields: rekycFields,
  // Photos that an earlier visit uploaded needn't be taken again.
  photoChecks: () => [['photos', ({fileRequestId}) => !fileRequestId, text.SELECT_SHOP_IMAGES]],
  longestAddress,
  save: saveRekycShop,
  onSaved: () => openRoute('RetailerRekycSummary', fromHere),
};

export const useRekycShop = () => useShopForm(rules);
