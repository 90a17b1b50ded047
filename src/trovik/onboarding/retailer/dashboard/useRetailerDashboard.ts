import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {showSomethingWentWrong} from '@/trovik/onboarding/common/service/runRequest';
import {pressStep} from '@/trovik/onboarding/common/steps/steps';
import {useFreshData} from '@/trovik/onboarding/common/steps/useFreshData';
import {onboardingApplicationSummary} from './dashboardRequests';
import {dashboardSteps, type SummaryData, stepStates} from './dashboardSteps';

export const FROM_DASHBOARD = 'RetailerOnboardingDashboard';

async function readSummary(stay: AbortSignal): Promise<{summary: SummaryData} | undefined> {
  const reply = await onboardingApplicationSummary(stay);
  if (!reply) return undefined;
  if (!reply.summaryData) return showSomethingWentWrong();
  dispatch.getPrevStepRetOnboardingData(reply.previousData);
  return {summary: reply.summaryData};
}

export function useRetailerDashboard() {
  const isAutomated = useAppState('isShopPhotoAutomationEnable');
  const {
    data: {summary},
    hasFailed,
    loadMissing,
  } = useFreshData<{summary: SummaryData}>(readSummary);
  const steps = summary ? dashboardSteps(summary, isAutomated) : [];
  const states = stepStates(summary ?? {});

  const resume = useSingleRun(async () => {
    if (await loadMissing()) return;
    // Opens every step that is to be done. The last one is in front then.
    for (const step of steps) {
      if (step.opens(states[step.key], states)) pressStep(step, states, FROM_DASHBOARD);
    }
  });

  return {steps, states, isUnread: hasFailed && !summary, resume};
}
