// The rows of the dashboard, made from the server's record of each step.

import type {Step, StepRoute, StepStates} from '@/trovik/onboarding/common/steps/steps';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {shopRoute} from '../application';

const stepKeys = [
  'distributorMapping',
  'aadhaarVerification',
  'retailerIncome',
  'retailerProfile',
  'shopDetails',
  'onboardingSummary',
  'retailerAUA',
  'promoterAUA',
] as const;

type StepKey = (typeof stepKeys)[number];

export type SummaryData = Partial<Record<StepKey, {name?: string | null; status?: string} | null>>;

/** The route of each step, by the title that the server gives it. */
const stepRoutes = (isAutomated: boolean): Partial<Record<string, StepRoute>> => ({
  'Aadhaar Verification': 'retailerdetails',
  'Retailer Income': 'PanGstRetailerDetails',
  'Retailer Profile': 'DistributerProfile',
  'Shop Details': shopRoute(isAutomated),
  'Onboarding Summary': 'DistributerProfileSummary',
  'Retailer AUA': 'RetailerAuthentication',
  'Promoter AUA': 'AjentAuthentication',
});

const rule: Pick<Step<StepKey>, 'opens' | 'refusal'> = {
  opens: own => own === OnboardingConst.TO_BE_DONE,
  refusal: own =>
    own === 'COMPLETED'
      ? {message2: OnboardingConst.STEP_CANNOT_BE_EDITED, type: OnboardingConst.INFO}
      : undefined,
};

export const dashboardSteps = (summary: SummaryData, isAutomated: boolean): Step<StepKey>[] =>
  stepKeys.map(key => {
    const title = String(summary[key]?.name ?? '');
    return {key, title, route: stepRoutes(isAutomated)[title], ...rule};
  });

export const stepStates = (summary: SummaryData): StepStates<StepKey> =>
  Object.fromEntries(stepKeys.map(key => [key, summary[key]?.status]));
