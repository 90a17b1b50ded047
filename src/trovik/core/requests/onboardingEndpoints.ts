// The addresses of the onboarding services, which differ for field staff and retailers.
import {settings} from '@/settings';
import {idProdEnvironment} from '../environment';

interface Paths {
  staff?: string;
  retailer?: string;
  /** The paths in the test services, where these differ. */
  testStaff?: string;
  testRetailer?: string;
}

const both = (path: string): Paths => ({staff: `/prm${path}`, retailer: path});
const forRetailers = (retailer: string, testRetailer?: string): Paths => ({retailer, testRetailer});

const ONB_API_ENDPOINTS = {
  FETCH_APP_STATE: {staff: '/prm/api/v1/application/state', retailer: '/api/v3/application/state'},
  SEND_OTP: both('/v2/otp/send'),
  FETCH_IDENTITY: both('/api/v1/application/identity/mobile/{appId}'),
  APP_STATE_PHONE: {
    staff: '/prm/api/v2/application/state/phone',
    retailer: '/api/v1/application/state/phone',
  },
  CUSTOMER_CREATE: {staff: '/prm/api/v4/promoter/create', retailer: '/api/v4/customers/create'},
  UPLOAD_FILES: both('/api/v1/files'),
  UPLOAD_DOCS: both('/api/v1/docs'),
  CONSENT: both('/v3/consents'),
  AADHAR_KUA: {staff: '/prm/api/v3/docs/aadhaar/kua', retailer: '/api/v1/docs/aadhaar/kua'},
  GET_CUSTOMER_DETAILS: {
    staff: '/prm/api/v5/customers/{customerId}',
    retailer: '/api/v4/customers/{customerId}',
  },
  PRM_SIGNUP: {
    staff: '/prm/api/v4/customers/{customerId}/prm-signup',
    testStaff: '/prm/api/v4/signup/{customerId}/prm-signup',
  },
  FETCH_CUST_DETAILS: {staff: '/prm/api/v4/customers/appId/{appId}'},
  RET_VERIFY_OTP: forRetailers('/api/v1/application/identity/mobile/'),
  RET_GET_APP_STATUS: forRetailers('/api/v1/application/state/phone'),
  RET_GET_CIRCLE: forRetailers('/api/v1/pincodes/'),
  RET_CREATE_CUSTOMER: forRetailers('/api/v4/customers/create'),
  RET_GET_RET_CHARGE_AMOUNT: forRetailers('/api/v1/retcharging/'),
  RET_DISTRIBUTER_MAPPING: forRetailers('/api/v4/customers/parent-mapping', '/api/v1/retailers/dist-mapping'),
  RET_GET_INCOME: forRetailers('/api/v4/getStaticData'),
  RET_GET_RET_PROFILE_DETAILS: forRetailers('/api/v4/customers/'),
  RET_UPLOAD_ADHAR_CARD_DOC: forRetailers('/api/v1/docs'),
  RET_AUA_CONSENT: forRetailers('/v3/consents'),
  RET_AUA_BIOMETRIC_DATA: forRetailers('/api/v1/docs/aadhaar/aua'),
} satisfies Record<string, Paths>;

export type OnboardingEndpoint = keyof typeof ONB_API_ENDPOINTS;

export function getOnbApiUrl(name: OnboardingEndpoint, appType: string): string {
  const paths: Paths = ONB_API_ENDPOINTS[name];
  const staff = appType.toLowerCase() === 'prm';
  if (idProdEnvironment) {
    return `https://${settings.hosts.production}/trovikapp${staff ? paths.staff : paths.retailer}`;
  }
  const path = staff
    ? `/ret130${paths.testStaff ?? paths.staff}`
    : `/ret150${paths.testRetailer ?? paths.retailer}`;
  return `https://${settings.hosts.test}${path}`;
}
