import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {FromScreen} from '@/trovik/core/navigation/routeTypes';
import {listOf} from '@/trovik/core/requests/replies';
import {fromSaved, type Saved, useForm} from '@/trovik/onboarding/common/form/form';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import type {OptionRow} from '@/trovik/onboarding/common/widgets/AppDropdown';
import {getStaticData} from '../stepRequests';
import {summaryOr} from '../stepRouting';
import {blankProfile, type Profile, profileChecks} from './profileForm';
import {getProfileDetails, saveProfileDetails} from './profileRequests';
import {useContacts} from './useContacts';

/** Each list has the name of the field that is chosen from it. */
type Lists = Record<
  'language' | 'natureOfBusiness' | 'sourceOfIncome' | 'educationQualification',
  OptionRow[]
>;

async function readLists(stay: AbortSignal): Promise<Lists | undefined> {
  const statics = await getStaticData(stay);
  return (
    statics && {
      language: listOf(statics.language),
      natureOfBusiness: listOf(statics.business),
      sourceOfIncome: listOf(statics.source_income),
      educationQualification: listOf(statics.eduction),
    }
  );
}

export function useProfileDetails(params: FromScreen) {
  const work = useStepWork();
  const form = useForm(blankProfile);
  const {email, mobile, proof} = useContacts(form);

  // `saved` is the bank's record, with fields that the form doesn't know. They are sent back too.
  const {data, keep, hasFailed, loadMissing} = useStepData<Lists & {saved: Saved<Profile>}>(async need => {
    const haveCome = await need(
      ['language', 'natureOfBusiness', 'sourceOfIncome', 'educationQualification'],
      readLists,
      name => !!form.values()[name],
    );
    if (!haveCome) return;
    await need(['saved'], async stay => {
      const saved = await getProfileDetails(stay);
      if (saved) form.restore(fromSaved(blankProfile, saved));
      return saved && {saved};
    });
  });

  const proceed = useSingleRun(async () => {
    // Saving without the bank's record would replace the name, birth date and photo by blanks.
    if ((await loadMissing()) || !form.passes(profileChecks)) return;
    const profile = {...data.saved, ...form.values()};
    const wasVerified = data.saved?.verifyAlterMobNumber === true;
    if (!(await work(() => saveProfileDetails(wasVerified, proof, profile)))) return;
    // The summary may return to this screen, which then needs what was saved last.
    keep({saved: profile});
    openRoute(summaryOr('distributorNomineeDetails', params), {fromScreen: 'profileDetails'});
  });

  return {form, lists: data.saved && data, hasFailed: hasFailed && !data.saved, email, mobile, proceed};
}
