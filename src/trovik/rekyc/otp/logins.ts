// What differs between the two flows when the retailer logs in with an OTP.
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {type FlowRequests, rekycRequests, shopEditRequests} from '../requestTables';

export interface Login {
  requests: FlowRequests;
  /** The type with which the OTP is requested. Both flows verify it with the type of a re-KYC. */
  requestType: string;
  /** Whether the reply to a correct OTP contains the id of an application. */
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
