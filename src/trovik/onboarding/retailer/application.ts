// What the app knows about the retailer who is being onboarded.
import {readFigure} from '@/shared/readFigure';
import {retailer} from '@/trovik/core/state/areas/retailer';
import {dispatch, resetAreas, store} from '@/trovik/core/state/store';
import type {OnboardingAppState} from '@/trovik/onboarding/common/application/applicationState';

/** For handlers and requests, not for rendering. */
export function currentApplication() {
  const {onboardingMobileNo = '', appId = ''} = store.getState().onBoardData ?? {};
  return {mobileNo: onboardingMobileNo, appId};
}

/** Deletes what is known about the former retailer: the next one must not see it, nor have it sent in their name. */
export function forgetRetailer(): void {
  resetAreas(retailer);
  dispatch.saveCustomerId('');
  dispatch.saveAadhaar('');
}

/** The Aadhaar number or virtual ID as it was typed, otherwise as the server has saved it. */
export function identityNumber(): string {
  const {aadharNum, prevStepDataRetOnboarding} = store.getState();
  return aadharNum || String(prevStepDataRetOnboarding?.aadharNumber ?? '');
}

export const isCharged = (amount: number | string | null | undefined) => readFigure(amount) > 0;

/** Whether the customer has been created. From then on there is a dashboard with the steps that are left. */
export const isCustomer = ({appState}: OnboardingAppState) => Number(appState) >= 5002;

/** Keeps how the shop's photos will be checked, if the server has already decided it. */
export function keepVerificationMode({shopPhotoVerificationModeDetails: mode}: OnboardingAppState): void {
  if (store.getState().isShopPhotoAutomationEnable && mode?.status === 'SUCCESS') {
    dispatch.saveVerificationMode(mode.verificationModeResponse?.shopPhotoVerificationMode ?? '');
  }
}

export const shopRoute = (isAutomated: boolean) => (isAutomated ? 'RetShopDetails' : 'OldShopDetails');
