// The steps of an application in their order, and which screen follows each.

import type {FromScreen} from '@/trovik/core/navigation/routeTypes';
import type {StepKey, StepStateMap} from '@/trovik/core/state/areas/distributor';
import {store} from '@/trovik/core/state/store';
import {AppStates, type StepRoute} from '@/trovik/onboarding/common/steps/steps';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {isRekyc} from './application';

/** `field` holds the step's state in the server's reply. */
export const STEPS = {
  poi: {field: 'poipoaState', title: text.TITLE_POI_POA, route: 'POIDetails'},
  kua: {field: 'kuaState', title: text.TITLE_AADHAR_KUA, route: 'AadharKUA'},
  profile: {field: 'profileState', title: text.TITLE_PROFILE, route: 'profileDetails'},
  nominee: {field: 'nomineeState', title: text.TITLE_NOMINEE_DETAILS, route: 'distributorNomineeDetails'},
  office: {field: 'officeState', title: text.TITLE_DISTRIBUTOR_OFFICE, route: 'DistributorOfficeLocation'},
  settlement: {field: 'settlemState', title: text.TITLE_SETTLEMENT, route: 'SettlementAccountDetails'},
  security: {field: 'securityState', title: text.TITLE_SECURITY_DEPOSIT, route: 'SecurityDeposit'},
  document: {field: 'docUploadState', title: text.TITLE_DOCUMENT_UPLOAD, route: 'DocumentUpload'},
  summary: {field: 'summaryState', title: text.TITLE_SUMMARY, route: 'Summary'},
  fatca: {field: 'fatcaState', title: text.TITLE_FATCA, route: 'FatcaDeclaration'},
  disAua: {
    field: 'distAuaState',
    title: text.TITLE_DISTRIBUTOR_AUTHENTICATION,
    route: 'DistributorAuthentication',
  },
  dueDiligence: {field: 'dueDiligState', title: text.TITLE_DUE_DILIGENCE, route: 'DueDiligenceOfBC'},
  authentication: {
    field: 'trovikAuaState',
    title: text.TITLE_TROVIK_AUTHENTICATION,
    route: 'TrovikAuthentication',
  },
} satisfies Record<StepKey, {field: string; title: string; route: StepRoute}>;

export const stepKeys = (ofRekyc: boolean) =>
  (Object.keys(STEPS) as StepKey[]).filter(key => !ofRekyc || key !== 'security');

export const dashboardRoute = (ofRekyc: boolean) => (ofRekyc ? 'distributorRekyc' : 'distributorOnb');

function firstAfter(key: StepKey, states: StepStateMap, fits: (state?: string) => boolean) {
  const keys = Object.keys(states) as StepKey[];
  const next = keys.includes(key)
    ? keys.slice(keys.indexOf(key) + 1).find(later => fits(states[later]))
    : undefined;
  return next && STEPS[next].route;
}

/** The next step that can still be edited, or the dashboard. */
const getNextScreenRoute = (ofRekyc: boolean, key: StepKey, states: StepStateMap): StepRoute =>
  firstAfter(key, states, state => state !== AppStates.COMPLETED_LOCKED) ?? dashboardRoute(ofRekyc);

/**
 * The screen that follows a step of the open application. Nothing if the dashboard has not read the step states yet.
 */
export function stepAfter(key: StepKey): StepRoute | undefined {
  const {distonBoardData, distAppStates} = store.getState();
  return distAppStates ? getNextScreenRoute(isRekyc(distonBoardData), key, distAppStates) : undefined;
}

export const getIncompleteScreenRoute = (key: StepKey, states: StepStateMap): StepRoute | undefined =>
  firstAfter(key, states, state => state === AppStates.PENDING);

/** The next screen. A step that the summary has opened for an edit returns to the summary. */
export const summaryOr = (next: StepRoute, params: FromScreen): StepRoute =>
  params?.fromScreen === 'Summary' ? 'Summary' : next;
