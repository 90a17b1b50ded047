import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {useSingleRun} from '../../../../shared/hooks/useSingleRun';
import {useTimeInFront} from '../../../../shared/hooks/useTimeInFront';
import {openRoute} from '../../../core/navigation/openRoute';
import {onErrorHandler} from '../../../core/overlays/onErrorHandler';
import {underLoader} from '../../../core/overlays/underLoader';
import type {StepKey} from '../../../core/state/areas/distributor';
import {useAppState} from '../../../core/state/store';
import {OnboardingConst} from '../../../texts/OnboardingConst';
import {useSummary} from '../../common/summary/useSummary';
import {isRekyc} from '../application';
import {AppStates, dashboardRoute, STEPS} from '../stepRouting';
import {getSummaryDetails, submitReview} from './summaryRequests';

export function useReview() {
  const inFront = useTimeInFront();
  const isInFront = useIsFocused();
  const ofRekyc = isRekyc(useAppState('distonBoardData'));
  const states = useAppState('distAppStates');
  const sections = useSummary(getSummaryDetails);
  const [isAsking, setAsking] = useState(false);

  function edit(step: StepKey) {
    if (states?.[step] === AppStates.COMPLETED_LOCKED) {
      onErrorHandler({message2: OnboardingConst.STEP_CANNOT_BE_EDITED});
    } else {
      openRoute(STEPS[step].route, {fromScreen: 'Summary'});
    }
  }

  const confirm = useSingleRun(async () => {
    const life = inFront();
    setAsking(false);
    if ((await underLoader(submitReview)) && !life.aborted)
      openRoute('FatcaDeclaration', {fromScreen: 'Summary'});
  });

  return {
    sections,
    hasDeposit: !ofRekyc,
    edit,
    // Going back leaves the question open, but a window would lie over the dashboard too.
    isAsking: isAsking && isInFront,
    setAsking,
    goBack: () => openRoute(dashboardRoute(ofRekyc)),
    confirm,
  };
}
