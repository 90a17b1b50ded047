import {useOnEveryShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {refreshLocation} from '@/trovik/core/phone/positions';
import type {ToldOutcome} from '@/trovik/core/requests/outcome';
import {fillFromPosition} from '@/trovik/onboarding/common/address/fillAddress';
import {useForm} from '@/trovik/onboarding/common/form/form';
import {requireLocationServices} from '@/trovik/onboarding/common/service/servicePosition';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {EventConst} from '@/trovik/texts/EventConst';
import {getCircle} from '../retailerRequests';
import {blankShop, shopChecks} from './shopForm';
import {saveShopDetails} from './shopRequests';

/** The user can't type in these fields: only a lookup fills them. */
const lookedUpFields = ['pinCode', 'city', 'state'] as const;

export const openSummary = () =>
  openRoute('DistributerProfileSummary', {fromScreen: 'DistributerProfileSummary'});

/** The address form of both shop steps. */
export function useShopAddress() {
  const inFront = useTimeInFront();
  const work = useStepWork();
  const form = useForm(blankShop);

  const lookUp = useSingleRun(async (stay: AbortSignal) => {
    const end = await fillFromPosition(form, {
      refresh: refreshLocation,
      onHostAddress({pin, address}) {
        track(EventConst.RKYC_RET_SHOP_FETCH_SHOP_ADD);
        form.fill({pinCode: pin, addressLine2: address});
      },
      lookUp: getCircle,
      toFields: ({city, state}) => ({city, state}),
      signal: stay,
    });
    if (end === 'noPin') track(EventConst.RKYC_RET_SHOP_FETCH_SHOP_ADD);
    if (lookedUpFields.some(name => form.errorAt(name) && form.values()[name])) form.clearError();
  });

  useOnEveryShow(() => lookedUpFields.every(name => form.values()[name]) || work(lookUp));

  function passes(): boolean {
    track(EventConst.RKYC_RET_SHOP_VALIDATE_DETAILS);
    const isComplete = form.passes(shopChecks);
    if (lookedUpFields.some(form.errorAt)) void lookUp(inFront());
    return isComplete;
  }

  async function save(stay: AbortSignal): Promise<ToldOutcome> {
    track(EventConst.RKYC_RET_SHOP_ENTER_SHOP_NAME);
    track(EventConst.RKYC_RET_SHOP_ENTER_SHOP_ADD);
    return (await requireLocationServices()) ? saveShopDetails(form.values(), stay) : {end: 'unsent'};
  }

  return {form, passes, save};
}
