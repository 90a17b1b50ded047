import {openRoute} from '@/trovik/core/navigation/openRoute';
import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import type {StepKey} from '@/trovik/core/state/areas/distributor';
import {useAppState} from '@/trovik/core/state/store';
import {AppStates} from '@/trovik/onboarding/common/steps/steps';
import {useReview} from '@/trovik/onboarding/common/summary/useReview';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {isRekyc} from '../application';
import {dashboardRoute, STEPS} from '../stepRouting';
import {getSummaryDetails, submitReview} from './summaryRequests';

const fromHere = {fromScreen: 'Summary'};

export function useSummary() {
  const ofRekyc = isRekyc(useAppState('distonBoardData'));
  const states = useAppState('distAppStates');
  const review = useReview({
    read: getSummaryDetails,
    submit: submitReview,
    onSubmitted: () => openRoute('FatcaDeclaration', fromHere),
  });

  function edit(step: StepKey) {
    if (states?.[step] === AppStates.COMPLETED_LOCKED) {
      onErrorHandler({message2: OnboardingConst.STEP_CANNOT_BE_EDITED});
    } else {
      openRoute(STEPS[step].route, fromHere);
    }
  }

  return {...review, hasDeposit: !ofRekyc, edit, goBack: () => openRoute(dashboardRoute(ofRekyc))};
}
