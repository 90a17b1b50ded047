import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {StepKey} from '@/trovik/core/state/areas/distributor';
import {useAppState} from '@/trovik/core/state/store';
import {AppStates} from '@/trovik/onboarding/common/steps/steps';
import {useFreshData} from '@/trovik/onboarding/common/steps/useFreshData';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {isRekyc} from '../application';
import {dashboardRoute, STEPS} from '../stepRouting';
import {getSummaryDetails, submitReview} from './summaryRequests';

export function useReview() {
  const work = useStepWork();
  const isInFront = useIsFocused();
  const ofRekyc = isRekyc(useAppState('distonBoardData'));
  const states = useAppState('distAppStates');
  const {data: sections, loadMissing} = useFreshData(getSummaryDetails);
  const [isAsking, setAsking] = useState(false);

  function edit(step: StepKey) {
    if (states?.[step] === AppStates.COMPLETED_LOCKED) {
      onErrorHandler({message2: OnboardingConst.STEP_CANNOT_BE_EDITED});
    } else {
      openRoute(STEPS[step].route, {fromScreen: 'Summary'});
    }
  }

  const proceed = useSingleRun(async () => {
    if (!(await loadMissing())) setAsking(true);
  });

  const confirm = useSingleRun(async () => {
    setAsking(false);
    // The summary may have been read again while the question was open.
    if (await loadMissing()) return;
    if (await work(submitReview)) openRoute('FatcaDeclaration', {fromScreen: 'Summary'});
  });

  return {
    sections,
    hasDeposit: !ofRekyc,
    edit,
    // "Take me back" leaves the question open. Its dialog must not cover the dashboard too.
    isAsking: isAsking && isInFront,
    proceed,
    stopAsking: () => setAsking(false),
    goBack: () => openRoute(dashboardRoute(ofRekyc)),
    confirm,
  };
}
