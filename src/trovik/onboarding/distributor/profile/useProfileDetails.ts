import {useState} from 'react';
import {useOnFirstShow} from '../../../../shared/hooks/useOnShow';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {openRoute} from '../../../core/navigation/openRoute';
import type {FromScreen} from '../../../core/navigation/routeTypes';
import {listOf} from '../../../core/requests/replies';
import {fromSaved, type Saved, useForm} from '../../common/form/form';
import {useStepWork} from '../../common/steps/useStepWork';
import type {OptionRow} from '../../common/widgets/AppDropdown';
import {getStaticData} from '../stepRequests';
import {summaryOr} from '../stepRouting';
import {blankProfile, type Profile, profileChecks} from './profileForm';
import {getProfileDetails, saveProfileDetails} from './profileRequests';
import {useContacts} from './useContacts';

interface Loaded {
  lists: Record<'languages' | 'businesses' | 'incomes' | 'educations', OptionRow[]>;
  /** As the bank has it, with whatever fields the form doesn't know. */
  saved: Saved<Profile>;
}

async function readProfile(): Promise<Loaded | undefined> {
  const statics = await getStaticData();
  const saved = statics && (await getProfileDetails());
  if (!saved) return undefined;
  const lists = {
    languages: listOf(statics.language),
    businesses: listOf(statics.business),
    incomes: listOf(statics.source_income),
    educations: listOf(statics.eduction),
  };
  return {lists, saved};
}

export function useProfileDetails(params: FromScreen) {
  const work = useStepWork();
  const form = useForm(blankProfile);
  const {email, mobile, proof} = useContacts(form);
  const [loaded, setLoaded] = useState<Loaded>();
  const [hasFailed, setFailed] = useState(false);

  async function load() {
    const fresh = await work(readProfile);
    if (fresh) form.fill(fromSaved(blankProfile, fresh.saved));
    setLoaded(fresh);
    setFailed(!fresh);
  }

  useOnFirstShow(load);

  const proceed = useSingleRun(async () => {
    // Saving now would put blanks in place of the name, birth date and photo.
    if (!loaded) return load();
    if (!form.passes(profileChecks)) return;
    const profile = {...loaded.saved, ...form.values()};
    const wasVerified = loaded.saved.verifyAlterMobNumber === true;
    if (!(await work(() => saveProfileDetails(wasVerified, proof, profile)))) return;
    // The summary may lead back to this very screen.
    setLoaded({...loaded, saved: profile});
    openRoute(summaryOr('distributorNomineeDetails', params), {fromScreen: 'profileDetails'});
  });

  return {form, lists: loaded?.lists, hasFailed, email, mobile, proceed};
}
