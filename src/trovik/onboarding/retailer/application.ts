// What the app holds of the retailer who is being onboarded.
import {readFigure} from '@/shared/readFigure';
import {initialState} from '@/trovik/core/state/state';
import {dispatch, store} from '@/trovik/core/state/store';
import type {OnboardingAppState} from '@/trovik/onboarding/common/application/applicationState';

/** For handlers and requests. */
export function currentApplication() {
  const {onboardingMobileNo = '', appId = ''} = store.getState().onBoardData ?? {};
  return {mobileNo: onboardingMobileNo, appId};
}

/** Nothing of one retailer may be shown to the next, or be sent in their name. */
export function forgetRetailer(): void {
  dispatch.saveCustomerId(initialState.customerID);
  dispatch.saveAadhaar(initialState.aadharNum);
  dispatch.getPrevStepRetOnboardingData(initialState.prevStepDataRetOnboarding);
  dispatch.saveRetIncomeData(initialState.RetincomeData);
  dispatch.saveCircleState(initialState.circleState);
  dispatch.saveVerificationMode(initialState.verificationMode);
  dispatch.saveRetChargeAmount(initialState.retChargeAmount);
  dispatch.getRetailerName(initialState.retailerName);
  dispatch.getPromoterName(initialState.promotorName);
}

/** The Aadhaar number or virtual ID as it was typed, else as the server kept it. */
export function identityNumber(): string {
  const {aadharNum, prevStepDataRetOnboarding} = store.getState();
  return aadharNum || String(prevStepDataRetOnboarding?.aadharNumber ?? '');
}

export const isCharged = (amount: number | string | null | undefined) => readFigure(amount) > 0;

/** From this state on there is a customer, and a dashboard with what is still to do. */
export const isCustomer = ({appState}: OnboardingAppState) => Number(appState) >= 5002;

/** Keeps how the shop's photos will be checked, if the server has settled that. */
export function keepVerificationMode({shopPhotoVerificationModeDetails: mode}: OnboardingAppState): void {
  if (store.getState().isShopPhotoAutomationEnable && mode?.status === 'SUCCESS') {
    dispatch.saveVerificationMode(mode.verificationModeResponse?.shopPhotoVerificationMode ?? '');
  }
}

export const shopRoute = (isAutomated: boolean) => (isAutomated ? 'RetShopDetails' : 'OldShopDetails');
