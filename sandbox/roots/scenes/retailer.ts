/*
 * Sample scenes for a retailer's onboarding, keyed by route. The factory pairs a slice of app
 * state with a step that fetches the application of the given number, so the number passed in
 * picks which application a screen opens on. The opener stores the state first, then awaits that
 * step, and navigates last.
 */
import {refreshLocation} from '@/trovik/core/phone/positions';
import type {FieldAppState} from '@/trovik/core/state/state';
import {fetchAppState} from '@/trovik/onboarding/common/application/applicationRequests';
import type {retailerRoutes} from '@/trovik/onboarding/retailer/routes';
import {RETAILERS} from '../../bank/numbers';
import type {Scenes} from '../scene';

/** The app after this retailer's OTP was accepted. */
export const applying = (mobileNo: string, state?: Partial<FieldAppState>) => ({
  state: {
    getCategory: 'RET',
    customerID: 'customer-1',
    authToken: 'identity-1',
    verificationMode: 'SHOP_PHOTO_AUTOMATED_VERIFICATION',
    isShopPhotoAutomationEnable: true,
    isPanMandatoryRetOnb: false,
    ...state,
  } satisfies Partial<FieldAppState>,
  // The number is used for the fetch alone. The scene carries no `mobileNo`, so a signed-out app
  // signs in as the default agent, not as this retailer.
  async prepare() {
    await refreshLocation();
    // Sent only once the position refresh has finished; if that rejects, this request is never
    // made.
    await fetchAppState({appType: 'RET', mobileNo});
  },
});

const fromDashboard = {fromScreen: 'RetailerOnboardingDashboard'};

/**
 * Both `PanGstRetailerDetails` scenes share one number and leave `isPanMandatoryRetOnb` false;
 * they differ only in the param `isPanMandatory`.
 */
export const retailer: Scenes<typeof retailerRoutes> = {
  sendotp: {},
  verify: applying(RETAILERS.new),
  distributerlocation: applying(RETAILERS.new),
  RetailerOnboardingDashboard: applying(RETAILERS.atProfile),
  retailerdetails: applying(RETAILERS.atAadhaar),
  PanGstRetailerDetails: {...applying(RETAILERS.atIncome), params: fromDashboard},
  'PanGstRetailerDetails:mandatory': {
    ...applying(RETAILERS.atIncome),
    params: {...fromDashboard, isPanMandatory: true},
  },
  DistributerProfile: applying(RETAILERS.atProfile, {aadharNum: '999941057058'}),
  RetShopDetails: applying(RETAILERS.atShop),
  'RetShopDetails:undecided': applying(RETAILERS.withPhotosNeverChecked),
  OldShopDetails: applying(RETAILERS.atShop),
  ShopPhotoGuideline: {},
  DistributerProfileSummary: applying(RETAILERS.atSummary),
  RetailerAuthentication: applying(RETAILERS.atSummary, {retChargeAmount: 499}),
  AjentAuthentication: applying(RETAILERS.atAgentsAuthentication),
  OnBoardingSuccess: applying(RETAILERS.atAgentsAuthentication),
  'OnBoardingSuccess:charge': applying(RETAILERS.atAgentsAuthentication, {retChargeAmount: 499}),
};
