import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {useFreshData} from '@/trovik/onboarding/common/steps/useFreshData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {getSummaryDetails, submitReview} from './summaryRequests';

const fromHere = {fromScreen: 'RetailerRekycSummary'};

export function useRekycSummary() {
  const work = useStepWork();
  const {data: sections, loadMissing} = useFreshData(getSummaryDetails);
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
