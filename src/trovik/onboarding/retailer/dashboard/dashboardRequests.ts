// Unlike the other requests of this flow, these two use the request service, which has a position of its own.
import type {PreviousSteps} from '@/trovik/core/state/areas/retailer';
import {fetchData, isAccepted, type ServiceRequest} from '@/trovik/onboarding/common/service/runRequest';
import {currentApplication} from '../application';
import type {SummaryData} from './dashboardSteps';

const aboutApplication = (endpoint: ServiceRequest['endpoint'], signal: AbortSignal): ServiceRequest => ({
  endpoint,
  body: {appId: currentApplication().appId},
  encrypted: true,
  retailer: true,
  locates: true,
  signal,
});

export const onboardingApplicationSummary = (signal: AbortSignal) =>
  fetchData<{summaryData: SummaryData | null; previousData: PreviousSteps | null}>({
    ...aboutApplication('getOnboardingSummary', signal),
    renewsToken: true,
  });

export const cancelOnboarding = (signal: AbortSignal) =>
  isAccepted(aboutApplication('cancelOnboardingApplication', signal));
