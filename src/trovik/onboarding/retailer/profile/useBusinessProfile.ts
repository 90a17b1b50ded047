import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {refreshLocation} from '@/trovik/core/phone/positions';
import {useAppState} from '@/trovik/core/state/store';
import {requireLocationServices} from '@/trovik/onboarding/common/service/servicePosition';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {EventConst} from '@/trovik/texts/EventConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {identityNumber, shopRoute} from '../application';
import {awaitState} from '../awaitState';
import {waits} from '../waits';
import {type BusinessProfile, getBusinessLists, saveBusinessProfile} from './profileRequests';
import {useCustomerDetail} from './useCustomerDetail';

/** Masks all but the last four digits, also if the number has spaces in it. */
const mask = (number: string) => number.replace(/\d(?=(?:\D*\d){4})/g, 'X');

async function submit(profile: BusinessProfile, stay: AbortSignal) {
  if (!(await requireLocationServices())) return undefined;
  track(EventConst.RKYC_RET_PROFILE_SELECT_LANGUAGE);
  track(EventConst.RKYC_RET_PROFILE_SELECT_NOB);
  track(EventConst.RKYC_RET_PROFILE_SELECT_TENURE);
  if (!(await refreshLocation(stay)) || !(await saveBusinessProfile(profile, stay))) return undefined;
  return (await awaitState(waits.profile, stay)).reached;
}

export function useBusinessProfile() {
  const work = useStepWork();
  const next = shopRoute(useAppState('isShopPhotoAutomationEnable'));
  const [maskedNumber, setMaskedNumber] = useState('');
  const {data, loadMissing} = useCustomerDetail(
    need => need(['language', 'natureOfBusiness', 'tentureOfBusiness'], getBusinessLists),
    () => setMaskedNumber(mask(identityNumber())),
  );
  const [chosen, setChosen] = useState<Partial<BusinessProfile>>({});

  const proceed = useSingleRun(async () => {
    if (await loadMissing()) return;
    const {language, natureOfBusiness, tentureOfBusiness} = chosen;
    if (!language) return onErrorHandler({message2: OnboardingConst.SELECT_LANGUAGE});
    if (!natureOfBusiness) return onErrorHandler({message2: 'Please select nature of bussiness'});
    if (!tentureOfBusiness) return onErrorHandler({message2: 'Please select shop tenure'});
    if (await work(stay => submit({language, natureOfBusiness, tentureOfBusiness}, stay)))
      openRoute(next, {fromScreen: next});
  });

  const choose = (entries: Partial<BusinessProfile>) => setChosen({...chosen, ...entries});

  return {detail: data.detail, maskedNumber, lists: data, chosen, choose, proceed};
}
