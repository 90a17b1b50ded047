// These two go through the request service, and send the position that it holds.
import type {PreviousSteps} from '../../../core/state/areas/retailer';
import {fetchData, isAccepted, type ServiceRequest} from '../../common/service/runRequest';
import {currentApplication} from '../application';
import type {SummaryData} from './dashboardSteps';

const aboutApplication = (endpoint: ServiceRequest['endpoint'], life: AbortSignal): ServiceRequest => ({
  endpoint,
  body: {appId: currentApplication().appId},
  encrypted: true,
  retailer: true,
  locates: true,
  life,
});

export const onboardingApplicationSummary = (life: AbortSignal) =>
  fetchData<{summaryData: SummaryData | null; previousData: PreviousSteps | null}>({
    ...aboutApplication('getOnboardingSummary', life),
    renewsToken: true,
  });

export const cancelOnboarding = (life: AbortSignal) =>
  isAccepted(aboutApplication('cancelOnboardingApplication', life));
