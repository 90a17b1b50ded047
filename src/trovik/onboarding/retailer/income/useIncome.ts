import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {track} from '@/shared/track';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {useForm} from '@/trovik/onboarding/common/form/form';
import {useStepData} from '@/trovik/onboarding/common/steps/useStepData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {EventConst} from '@/trovik/texts/EventConst';
import {awaitState} from '../awaitState';
import {incomeWait} from '../waits';
import {asShown, blankIncome, type Income, type IncomeSlab} from './incomeForm';
import {getIncomeSlabs, saveDocuments, saveIncome} from './incomeRequests';
import {type DocType, judgeIncome} from './judgeIncome';

async function submit(documents: DocType[], income: Income, stay: AbortSignal) {
  if (!(await saveDocuments(documents, income, stay))) return undefined;
  dispatch.saveRetIncomeData({
    isForm60: income.isForm60,
    agrIncome: income.agricultural?.incomeSlabDesc ?? '',
    otherIncome: income.other?.incomeSlabDesc ?? '',
  });
  if (!(await saveIncome(documents, income, stay))) return undefined;
  return (await awaitState(incomeWait(!!income.gstin), stay)).reached;
}

export function useIncome(isPanDemanded = false) {
  const work = useStepWork();
  const form = useForm(blankIncome);
  const {data, loadMissing} = useStepData<{slabs: IncomeSlab[]}>(need => need(['slabs'], getIncomeSlabs));
  const isPanAlwaysMandatory = useAppState('isPanMandatoryRetOnb');
  // Kept from the first opening: the dashboard opens the same screen again without `isPanMandatory`, but the Aadhaar
  // check's demand still holds.
  const [panMandatory] = useState(isPanAlwaysMandatory || isPanDemanded);

  const proceed = useSingleRun(async () => {
    if (await loadMissing()) return;
    const income = asShown(form.values());
    const {events = [], mark, popup, documents} = judgeIncome(income, panMandatory);
    for (const event of events) track(event);
    if (mark) form.fail(mark[0], mark[1] ?? '');
    if (popup) onErrorHandler({message2: popup});
    if (!documents) return;
    form.clearError();
    if (!(await work(stay => submit(documents, income, stay)))) return;
    track(EventConst.RKYC_RET_DETAILS_CHECK_PAN_BLACKLIST);
    track(EventConst.RKYC_RET_DETAILS_CHECK_PAN_DEDUPE);
    openRoute('DistributerProfile', {fromScreen: 'DistributerProfile'});
  });

  return {form, slabs: data.slabs ?? [], panMandatory, proceed};
}
