// The rows of the dashboard: when each one opens, and what it says if it doesn't.

import {AppStates, type Step, type StepRoute, type StepStates} from '@/trovik/onboarding/common/steps/steps';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';

const {PENDING, PENDING_LOCKED, COMPLETED, COMPLETED_LOCKED} = AppStates;

/** The name of each step in the bank's reply. */
export const STATE_FIELDS = {
  kua: 'aadhaarState',
  profile: 'profileState',
  document: 'docUploadState',
  shop: 'shopDetailState',
  summary: 'summaryState',
  fatca: 'fatcaState',
  retaua: 'retAuaState',
  dueDiligence: 'dueDiligState',
  aua_trovik: 'trovikAuaState',
} as const;

type StepKey = keyof typeof STATE_FIELDS;
export type RekycStepStateMap = StepStates<StepKey>;
type Refusal = Step<StepKey>['refusal'];

const info = (message2: string) => ({message2, type: text.INFO});
const isOpen = (state?: string) => state === PENDING || state === COMPLETED;

const pointsToPortal: Refusal = own => {
  if (own === COMPLETED_LOCKED) return info(text.STEP_CANNOT_BE_EDITED);
  return isOpen(own) || own === PENDING_LOCKED ? info(text.REKYC_STEP_CANNOT_BE_EDITED) : undefined;
};

const pointsToEarlierSteps: Refusal = (own, {shop, retaua, dueDiligence, aua_trovik}) => {
  if (shop === PENDING && [retaua, dueDiligence, aua_trovik].every(state => state === PENDING_LOCKED)) {
    return info(text.REKYC_COMPLETE_SHOP_DETAILS);
  }
  if (own === COMPLETED_LOCKED) return info(text.STEP_CANNOT_BE_EDITED);
  return own === PENDING_LOCKED ? info(text.COMPLETE_PREVIOUS_STEPS) : undefined;
};

/** For steps that the retailer does in the portal. */
const inPortal = {opens: () => false, refusal: pointsToPortal};
const afterReview = {opens: isOpen, refusal: pointsToEarlierSteps};

/** The steps that are done in this app, in the order in which an application is resumed. */
const ownSteps: (Step<StepKey> & {route: StepRoute})[] = [
  {
    key: 'shop',
    title: text.TITLE_SHOP_DETAILS,
    route: 'RetailerRekycShopDetail',
    opens: own => own !== COMPLETED_LOCKED,
    refusal: pointsToPortal,
  },
  {
    key: 'summary',
    title: text.TITLE_SUMMARY,
    route: 'RetailerRekycSummary',
    opens: isOpen,
    refusal: pointsToPortal,
  },
  {key: 'fatca', title: text.TITLE_FATCA_CRS, route: 'RetRekycFatcaDeclaration', ...afterReview},
  {key: 'retaua', title: text.TITLE_AUA_RETAILER, route: 'RetailerRekycAuthentications', ...afterReview},
  {key: 'dueDiligence', title: text.TITLE_DUE_DILIGENCE, route: 'RetDueDiligenceOfBC', ...afterReview},
  {key: 'aua_trovik', title: text.TITLE_AUA_TROVIK, route: 'RetTrovikAuthentication', ...afterReview},
];

export const rekycSteps: Step<StepKey>[] = [
  {key: 'kua', title: text.TITLE_AADHAR_KUA_DETAILS, ...inPortal},
  {key: 'profile', title: text.TITLE_PROFILE_AND_INCOME, ...inPortal},
  {key: 'document', title: text.TITLE_DOCUMENTS_DETAILS, ...inPortal},
  ...ownSteps,
];

export const routeToResume = (states: RekycStepStateMap) =>
  (ownSteps.find(({key}) => states[key] === PENDING) ?? ownSteps[0]).route;

export const isFinished = (states: RekycStepStateMap) =>
  ownSteps.every(({key}) => states[key] === COMPLETED_LOCKED);
