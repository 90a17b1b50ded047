import {useState} from 'react';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {track} from '../../../../shared/track';
import {openRoute} from '../../../core/navigation/openRoute';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {refreshLocation} from '../../../core/phone/positions';
import {useAppState} from '../../../core/state/store';
import {EventConst} from '../../../texts/EventConst';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {requireLocationServices} from '../../common/service/servicePosition';
import {useStepWork} from '../../common/steps/useStepWork';
import {identityNumber, shopRoute} from '../application';
import {awaitState} from '../awaitState';
import {waits} from '../waits';
import {type BusinessProfile, getBusinessLists, saveBusinessProfile} from './profileRequests';
import {useCustomerDetail} from './useCustomerDetail';

/** Leaves the last four digits, also of a number that is written in groups. */
const mask = (number: string) => number.replace(/\d(?=(?:\D*\d){4})/g, 'X');

async function submit(profile: BusinessProfile, life: AbortSignal) {
  if (!(await requireLocationServices())) return undefined;
  track(EventConst.RKYC_RET_PROFILE_SELECT_LANGUAGE);
  track(EventConst.RKYC_RET_PROFILE_SELECT_NOB);
  track(EventConst.RKYC_RET_PROFILE_SELECT_TENURE);
  if (!(await refreshLocation(life)) || !(await saveBusinessProfile(profile, life))) return undefined;
  return (await awaitState(waits.profile, life)).reached;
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
    if (await work(life => submit({language, natureOfBusiness, tentureOfBusiness}, life)))
      openRoute(next, {fromScreen: next});
  });

  const choose = (entries: Partial<BusinessProfile>) => setChosen({...chosen, ...entries});

  return {detail: data.detail, maskedNumber, lists: data, chosen, choose, proceed};
}
