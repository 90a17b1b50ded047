import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {useSummary} from '@/trovik/onboarding/common/summary/useSummary';
import {getSummaryDetails, submitReview} from './summaryRequests';

const fromHere = {fromScreen: 'RetailerRekycSummary'};

export function useRekycSummary() {
  const work = useStepWork();
  const {sections, loadMissing} = useSummary(getSummaryDetails);
  const [isAsking, setAsking] = useState(false);

  const proceed = useSingleRun(async () => {
    if (!(await loadMissing())) setAsking(true);
  });

  const confirm = useSingleRun(async () => {
    setAsking(false);
    if (await work(submitReview)) openRoute('RetRekycFatcaDeclaration', fromHere);
  });

  const editShop = () => openRoute('RetailerRekycShopDetail', fromHere);

  return {sections, editShop, isAsking, proceed, stopAsking: () => setAsking(false), confirm};
}
