import {refreshNativeHeaders, setCustomerToken} from '@/trovik/core/session';
import type {RetailerRekycData} from '@/trovik/core/state/areas/rekyc';
import {refreshServicePosition} from '@/trovik/onboarding/common/service/servicePosition';
import type {rekycRoutes} from '@/trovik/rekyc/routes';
import {RENEWALS} from '../../bank/numbers';
import {admitted, admittedToRekyc, savedShop} from '../../bank/rekyc/renewals';
import {onboardedRetailers, WITHOUT_DATA} from '../../bank/rekyc/statuses';
import type {Scenes, TrovikScene} from '../scene';

const AT_THE_SHOP = RENEWALS.atTheShop;

function afterOtp(retailer: RetailerRekycData, from: TrovikScene['from']) {
  return {
    state: {retailerRekycData: retailer},
    from,
    async prepare() {
      await refreshNativeHeaders({});
      setCustomerToken(retailer.authToken);
      await refreshServicePosition();
    },
  };
}

/** The app after this retailer's OTP was accepted. */
export const inRekyc = (mobileNo = AT_THE_SHOP) =>
  afterOtp(admittedToRekyc(mobileNo), 'RetailerRekycSendOtp');
export const inShopUpdate = (mobileNo = AT_THE_SHOP) => afterOtp(admitted(mobileNo), 'ShopEditSendOtp');

const sent = {keymobile: AT_THE_SHOP, keytoken: 'otp-1'};
const withStages = {params: {mobileNo: '9000000708'}};
const withoutData = {params: {mobileNo: WITHOUT_DATA}};
const [retData] = onboardedRetailers({fromDate: '', toDate: '', retailerNumber: '9000000713'});

const shopDetailsData = {
  ...savedShop,
  shopDisplayName: 'Gupta Store',
  natureOfBusiness: 'Grocery store',
  tenureOfTheShop: '1 to 5 years',
  addressLine1: savedShop.shopNumber,
  addressLine2: savedShop.street,
  addressLine3: savedShop.area,
};

export const rekyc: Scenes<typeof rekycRoutes> = {
  RetailerRekycSendOtp: {},
  RetailerRekycVerifyOtp: {from: 'RetailerRekycSendOtp', params: sent},
  RetailerRekycDashboard: inRekyc(RENEWALS.atDeclarations),
  'RetailerRekycDashboard:finished': inRekyc(RENEWALS.finished),
  RetailerRekycShopDetail: inRekyc(),
  'RetailerRekycShopDetail:rejected': inRekyc(RENEWALS.withRejectedPhotos),
  RetailerRekycSummary: inRekyc(),
  RetRekycFatcaDeclaration: inRekyc(),
  RetailerRekycAuthentications: inRekyc(),
  RetDueDiligenceOfBC: inRekyc(),
  RetTrovikAuthentication: inRekyc(),
  RetCongratulation: inRekyc(),

  ShopEditSendOtp: {},
  ShopEditVerifyOtp: {from: 'ShopEditSendOtp', params: sent},
  ShopEditAddressDetails: inShopUpdate(),
  ShopEditSummary: {...inShopUpdate(), state: {...inShopUpdate().state, shopDetailsData}},
  ShopEditFatcaDeclaration: inShopUpdate(),
  ShopEditRetailerAuthentication: inShopUpdate(),
  ShopEditDueDiligence: inShopUpdate(),
  ShopEditTrovikAuthentication: inShopUpdate(),
  ShopEditCongratulation: inShopUpdate(),

  postOnboardingActors: {},
  postOnboardingLogin: {},
  postOnboardingDetail: withStages,
  'postOnboardingDetail:noData': withoutData,
  postShopUpdateLogin: {},
  postShopUpdate: withStages,
  postRekycLogin: {},
  postRekycSummary: withStages,
  retonbrddetail: {},
  retonbrdstatus: {params: {retData}},
};
