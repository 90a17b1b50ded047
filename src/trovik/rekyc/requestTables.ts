// The requests of the two flows. Requests that do the same in both flows have the same name.
import type {ToldRequest} from '@/trovik/onboarding/common/service/runRequest';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import {currentRetailer} from './currentRetailer';

/**
 * A row holds what stays the same whenever the request is sent. What changes, the id, the body and
 * the signal, comes from the caller of `forRetailer`.
 */
export interface RequestRow extends Omit<ToldRequest, 'id' | 'body' | 'signal'> {
  /** The header that contains the retailer's number. */
  numberIn?: 'customerHandleNumber' | 'customerMobile';
}

/**
 * Presets for rows to spread. They have no endpoint, so each row has to name its own.
 */
type Rules = Omit<RequestRow, 'endpoint'>;

const plain = {retailer: true} satisfies Rules;
const encrypted = {retailer: true, encrypted: true} satisfies Rules;

/**
 * Has no `numberIn`, because `forRetailer` would then read the current retailer, who is set only
 * after the verification. It has no `retailer` either: the re-KYC adds that to its verification,
 * which goes out with app type RET, while that of a shop edit goes out with DIST.
 */
const otp = {encrypted: true, locates: true, noReplyText: MessageConst.SOMETHING_WENT_WRONG} satisfies Rules;
const verification = {...otp, refusalType: 'info'} satisfies Rules;
/**
 * A row can add `headers` of its own without losing the retailer's number, since `forRetailer`
 * merges the header named by `numberIn` in last.
 */
const consentSave = {
  ...encrypted,
  locates: true,
  numberIn: 'customerHandleNumber',
  errorStatus: 'no reply',
} satisfies Rules;

/**
 * `satisfies` checks the rows but keeps their exact names, from which `FlowRequests` is computed.
 * With a `Record<string, RequestRow>` annotation, any name would be accepted.
 */
export const rekycRequests = {
  sendOTP: {endpoint: 'sendOTP', ...otp},
  verifyOTP: {endpoint: 'rekycVerifyOTP', ...verification, retailer: true},
  getRetRekycAppState: {endpoint: 'getRetRekycAppState', ...plain},
  checkDeviation: {
    endpoint: 'checkDeviation',
    ...encrypted,
    headers: {useCase: 'RETAILER-REKYC-TROVIK'},
    numberIn: 'customerMobile',
    locates: true,
  },
  getShopDetails: {endpoint: 'getShopDetails', ...encrypted, locates: true},
  saveDistOfficeLocationDetails: {endpoint: 'saveRekycOfficeDetails', ...encrypted, noReplyText: null},
  getSummaryDetails: {
    endpoint: 'getRekycSummaryDetails',
    ...plain,
    numberIn: 'customerHandleNumber',
    noReplyText: null,
  },
  submitReview: {endpoint: 'submitRekycReview', ...encrypted, noReplyText: null},
  getConsentData: {endpoint: 'getRetRekycConsent', ...plain},
  saveConsent: {endpoint: 'saveRetFatcaDiligenceConsent', ...consentSave},
  saveAUABiometricData: {endpoint: 'retTrovikAuthBiometricData', ...encrypted, locates: true},
  getProfileDetails: {endpoint: 'getRetRekycProfileDetails', encrypted: true},
} satisfies Record<string, RequestRow>;

/**
 * Watch the names when moving code between the flows: `getStaticContent` is the re-KYC's
 * `getConsentData`, while `getConsentData` here asks another endpoint.
 */
export const shopEditRequests = {
  sendOTP: rekycRequests.sendOTP,
  verifyOTP: {endpoint: 'shopAddressVerifyOTP', ...verification},
  verifyShopEditRequestGenerated: {endpoint: 'verifyShopEditRequest', ...verification},
  getStaticContent: rekycRequests.getConsentData,
  saveDistOfficeLocationDetails: {endpoint: 'saveShopAddressDetails', ...encrypted, noReplyText: null},
  getShopDetails: {endpoint: 'getShopEditDetails', ...plain},
  getConsentData: {endpoint: 'getShopEditConsent', ...plain, query: {usecase: 'SHOP_UPDATE'}},
  saveConsent: {
    endpoint: 'saveShopEditConsent',
    ...consentSave,
    headers: {usecase: OnboardingConst.SHOP_UPDATE},
  },
  saveAUABiometricData: {endpoint: 'saveShopEditAuth', ...encrypted, locates: true},
  updateStatus: {
    endpoint: 'updateShopAddressStatus',
    ...plain,
    headers: {status: 'SUBMITTED'},
    errorStatus: 'no reply',
  },
  getProfileDetails: rekycRequests.getProfileDetails,
} satisfies Record<string, RequestRow>;

/**
 * Has only the names found in both tables, so code for either flow can't use `checkDeviation` or
 * `updateStatus`. Removing a row from one table removes its name here too, and shared code that
 * uses it no longer compiles.
 */
export type FlowRequests = Record<keyof typeof rekycRequests & keyof typeof shopEditRequests, RequestRow>;

/** Makes a request about the current retailer from a row of these tables. */
export const forRetailer = (
  {numberIn, headers, ...row}: RequestRow,
  own?: Pick<ToldRequest, 'id' | 'body' | 'signal'>,
): ToldRequest => ({
  ...row,
  ...own,
  headers: {...headers, ...(numberIn && {[numberIn]: currentRetailer().customerId})},
});
