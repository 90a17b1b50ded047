// How each flow's login with the retailer's code differs.
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {type FlowRequests, rekycRequests, shopEditRequests} from '../requestTables';

export interface Login {
  requests: FlowRequests;
  /** Of the send. The verification is a re-KYC's in both flows. */
  requestType: string;
  /** The accepted code brings an application's id. */
  hasAppId: boolean;
  emptiesCode: 'on success' | 'on failure';
  verifyRoute: 'RetailerRekycVerifyOtp' | 'ShopEditVerifyOtp';
  firstStep: 'RetailerRekycDashboard' | 'ShopEditAddressDetails';
  fromScreen: string;
}

export const rekycLogin: Login = {
  requests: rekycRequests,
  requestType: OnboardingConst.RET_REKYC,
  hasAppId: true,
  emptiesCode: 'on failure',
  verifyRoute: 'RetailerRekycVerifyOtp',
  firstStep: 'RetailerRekycDashboard',
  fromScreen: 'RetailerRekycVerifyOtp',
};

export const shopEditLogin: Login = {
  requests: shopEditRequests,
  requestType: OnboardingConst.SHOP_ADDRESS_CHANGE_REQUEST,
  hasAppId: false,
  emptiesCode: 'on success',
  verifyRoute: 'ShopEditVerifyOtp',
  firstStep: 'ShopEditAddressDetails',
  fromScreen: 'ShopEditVerification',
};
