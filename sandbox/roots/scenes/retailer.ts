import {refreshLocation} from '@/trovik/core/phone/positions';
import type {FieldAppState} from '@/trovik/core/state/state';
import {fetchAppState} from '@/trovik/onboarding/common/application/applicationRequests';
import type {retailerRoutes} from '@/trovik/onboarding/retailer/routes';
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
  async prepare() {
    await refreshLocation();
    await fetchAppState({appType: 'RET', mobileNo});
  },
});

const fromDashboard = {fromScreen: 'RetailerOnboardingDashboard'};

export const retailer: Scenes<typeof retailerRoutes> = {
  sendotp: {},
  verify: applying('9200000001'),
  distributerlocation: applying('9200000001'),
  RetailerOnboardingDashboard: applying('9200000013'),
  retailerdetails: applying('9200000011'),
  PanGstRetailerDetails: {...applying('9200000012'), params: fromDashboard},
  'PanGstRetailerDetails:mandatory': {
    ...applying('9200000012'),
    params: {...fromDashboard, isPanMandatory: true},
  },
  DistributerProfile: applying('9200000013', {aadharNum: '999941057058'}),
  RetShopDetails: applying('9200000014'),
  'RetShopDetails:undecided': applying('9200000034'),
  OldShopDetails: applying('9200000014'),
  ShopPhotoGuideline: {},
  DistributerProfileSummary: applying('9200000015'),
  RetailerAuthentication: applying('9200000015', {retChargeAmount: 499}),
  AjentAuthentication: applying('9200000016'),
  OnBoardingSuccess: applying('9200000016'),
  'OnBoardingSuccess:charge': applying('9200000016', {retChargeAmount: 499}),
};
