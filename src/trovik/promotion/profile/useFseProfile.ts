import {useState} from 'react';
import {useLifetime} from '@/shared/hooks/useLifetime';
import {useOnFirstShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {useTimeInFront} from '@/shared/hooks/useTimeInFront';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {FseProfile} from '@/trovik/core/state/areas/promotion';
import {dispatch} from '@/trovik/core/state/store';
import {type Check, useForm} from '@/trovik/onboarding/common/form/form';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {CommonConst as text} from '@/trovik/texts/CommonConst';
import {EventConst} from '@/trovik/texts/EventConst';
import {useProceed} from '../useProceed';
import {fetchLanguages, fetchProfile, type Language} from './profileRequests';

const NO_LANGUAGE: Language = {language: 'Select', languageId: '-1'};

const checks: Check<{careOf: string}>[] = [
  ['careOf', ({careOf}) => careOf === '', text.FSE_ENTER_CAREOF],
  ['careOf', ({careOf}) => careOf.replace(/[^a-z]/gi, '').length < 3, text.FSE_INVALID_CAREOF],
];

export function useFseProfile() {
  const life = useLifetime();
  const inFront = useTimeInFront();
  const form = useForm({careOf: ''});
  const [profile, setProfile] = useState<FseProfile | null>(null);
  const [chosen, setChosen] = useState<Language>();
  const proceed = useProceed();

  // The registration can continue without a profile, but not without a language.
  const {data, loadMissing} = useStepData<{languages: Language[] | null}>(need =>
    need(['languages'], async () => ({languages: await fetchLanguages()})),
  );

  async function profileData() {
    const found = await fetchProfile();
    if (!found || life.aborted) return;
    dispatch.saveFseProfileDetails(found);
    setProfile(found);
  }

  useOnFirstShow(async () => {
    dispatch.saveFseProfileDetails(null);
    const stay = inFront();
    await profileData();
    // The first of the two replies takes the loader away. That of the languages hides its own.
    if (!stay.aborted) dispatch.toggleLoader(false);
  });

  function chooseLanguage(language: Language) {
    if (chosen) track(EventConst.CLICK_FSE_LANGUAGE_DROPDOWN);
    setChosen(language);
  }

  function save(): boolean {
    if (!form.passes(checks)) {
      track(EventConst.VIEW_FSE_CAREOF_ERROR);
      return false;
    }
    if (!chosen || chosen.languageId === NO_LANGUAGE.languageId) {
      onErrorHandler({message2: text.FSE_SELECT_LANGUAGE});
      track(EventConst.VIEW_FSE_LANGUAGE_DROPDOWN_ERROR);
      return false;
    }
    dispatch.saveFatherName(form.values().careOf);
    dispatch.saveSelectedLanguage(chosen.language);
    dispatch.saveSelectedLanguageId(chosen.languageId);
    return true;
  }

  const onProceedClick = useSingleRun(async () => {
    track(EventConst.CLICK_FSE_PROFILE_PROCEED_BTN);
    if ((await loadMissing()) || !save()) return;
    await proceed(() => {
      openRoute('DistributorOfficeDetails');
      track(EventConst.VIEW_FSE_DIS_OFFICE_DETAILS_SCREEN);
    });
  });

  const languages = data.languages ? [NO_LANGUAGE, ...data.languages] : [];
  return {form, profile, languages, chosen, chooseLanguage, onProceedClick};
}
