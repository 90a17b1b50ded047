/*
 * Loads the saved settlement account into the form, then checks it, saves it and leads on. Proceed
 * first fetches what a failed load left missing, then trims and checks, then saves; the outcome
 * decides between the next screen, a dialog and staying.
 */
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import type {FromScreen} from '@/trovik/core/navigation/routeTypes';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch} from '@/trovik/core/state/store';
import {fromSaved, useForm} from '@/trovik/onboarding/common/form/form';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {currentApplication, isRekyc} from '../application';
import {summaryOr} from '../stepRouting';
import {blankAccount, type SettlementValues, settlementChecks} from './settlementForm';
import {getSettlementDetails, submitSettlementDetails} from './settlementRequests';

export function useSettlementAccount(params: FromScreen) {
  const work = useStepWork();
  const form = useForm<SettlementValues>({...blankAccount, awaitsRetyping: false});

  const {loadMissing} = useStepData<{saved: object}>(need =>
    need(['saved'], async stay => {
      const saved = await getSettlementDetails(stay);
      const account = saved?.settlementAccountData;
      if (account) {
        // The listed fields belong together. If the user has typed 9876 before the record comes,
        // the saved IFSC must not be joined to that number. The name and the type are not in the
        // list and can still be filled in.
        form.restore({...fromSaved(blankAccount, account), awaitsRetyping: true}, [
          'accountNumber',
          'reenteredAccountNumber',
          'awaitsRetyping',
          'ifsCode',
        ]);
      }
      // A reply without an account still gives a value here; only a failed read gives undefined.
      return saved && {saved};
    }),
  );

  const proceed = useSingleRun(async () => {
    // Without this stop, a save could replace an account that the user has not been shown.
    if (await loadMissing()) return;
    // Trimmed before the checks, so that a name of blanks fails as empty.
    form.fill({accountName: form.values().accountName.trim()});
    if (!form.passes(settlementChecks)) return;
    // The next step doesn't depend on the step states: it is the deposit, even if that is locked.
    const next = summaryOr(isRekyc(currentApplication()) ? 'DocumentUpload' : 'SecurityDeposit', params);

    const outcome = await work(async () => {
      const saving = await submitSettlementDetails(form.values());
      // Within the work, so that the user learns of it even if they have left the step.
      if (saving.end === 'lost') onErrorHandler({message2: saving.message});
      return saving;
    });
    if (outcome?.end === 'accepted') openRoute(next, {fromScreen: 'SettlementAccountDetails'});
    // `next` is where Skip leads, while Try Again stays on the step. A lost save gets no such
    // choice: its popup was shown within the work.
    if (outcome?.end === 'refused' || outcome?.end === 'unsent') {
      dispatch.showDistError({
        show: true,
        msg: outcome.message,
        btn1: 'Skip',
        btn2: 'Try Again',
        screen: next,
      });
    }
  });

  return {form, proceed};
}
