import {useState} from 'react';
import {useOnEveryShow} from '@/shared/hooks/useOnShow';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {showSomethingWentWrong} from '@/trovik/onboarding/common/service/runRequest';
import {pressStep} from '@/trovik/onboarding/common/steps/steps';
import {useStepWork} from '@/trovik/onboarding/common/steps/useStepWork';
import {onboardingApplicationSummary} from './dashboardRequests';
import {dashboardSteps, type SummaryData, stepStates} from './dashboardSteps';

export const FROM_DASHBOARD = 'RetailerOnboardingDashboard';

export function useRetailerDashboard() {
  const work = useStepWork();
  const isAutomated = useAppState('isShopPhotoAutomationEnable');
  const [summary, setSummary] = useState<SummaryData>();
  const [wasAsked, setAsked] = useState(false);
  const steps = summary ? dashboardSteps(summary, isAutomated) : [];
  const states = stepStates(summary ?? {});

  async function refresh() {
    const reply = await work(onboardingApplicationSummary);
    setAsked(true);
    if (!reply) return;
    if (!reply.summaryData) return showSomethingWentWrong();
    setSummary(reply.summaryData);
    dispatch.getPrevStepRetOnboardingData(reply.previousData);
  }

  useOnEveryShow(refresh);

  const resume = useSingleRun(async () => {
    if (!summary) return refresh();
    // Opens every step that is to be done. The last one is in front then.
    for (const step of steps) {
      if (step.opens(states[step.key], states)) pressStep(step, states, FROM_DASHBOARD);
    }
  });

  return {steps, states, isUnread: wasAsked && !summary, resume};
}
