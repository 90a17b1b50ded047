import {useState} from 'react';
import {useSingleRun} from '../../../shared/hooks/useSingleRun';
import {useTimeInFront} from '../../../shared/hooks/useTimeInFront';
import {openRoute} from '../../core/navigation/openRoute';
import {underLoader} from '../../core/overlays/underLoader';
import {useSummary} from '../../onboarding/common/summary/useSummary';
import {getSummaryDetails, submitReview} from './summaryRequests';

const fromHere = {fromScreen: 'RetailerRekycSummary'};

export function useRekycSummary() {
  const inFront = useTimeInFront();
  const summary = useSummary(getSummaryDetails);
  const [isAsking, setAsking] = useState(false);

  const confirm = useSingleRun(async () => {
    const life = inFront();
    setAsking(false);
    if ((await underLoader(submitReview)) && !life.aborted) openRoute('RetRekycFatcaDeclaration', fromHere);
  });

  const editShop = () => openRoute('RetailerRekycShopDetail', fromHere);

  return {summary, editShop, isAsking, setAsking, confirm};
}
