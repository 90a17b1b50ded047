// The addresses of the current-account onboarding service. `apiCall` fills in the braces.
import {settings} from '@/settings';

const {currentAccount, currentAccountTest} = settings.hosts;

const ROOT = '/ca_onb/trovik';
const DOCS = `${ROOT}/api/v2/docs`;
const CA_SERVICES = `${ROOT}/current-account/api/v2`;
const WRITER = `${ROOT}/cust_writer/api/v4/secured/customers`;
const READER = `${ROOT}/cust_reader/api/v4/secured/customers`;
const AFTER_AUA = `${ROOT}/wdtToken/current-account/api/v2`;

export const URL = {
  HTTP_BASE_URL_PROD: `https://${currentAccount}/ret172/ca_mapp`,
  HTTP_BASE_URL_SIT: `https://${currentAccountTest}/cmsb2b/ca_mapp`,
  HTTP_BASE_URL_SIT_QA: `https://${currentAccountTest}/cmsb2b/ca_mapp/qa`,

  // Content
  FEATURE_PRISMIC_VALUE: `${ROOT}/api/v2/prismic-content/features`,
  CONSENT_PRISMIC_VALUE: `${ROOT}/api/v2/prismic-content/consents`,
  ERRORS_PRISMIC_VALUE: `${ROOT}/api/v2/prismic-content/error-messages`,

  // Login and application
  GENERATE_TOKEN: `${ROOT}/merchant-auth/v1/generateToken`,
  GET_APP_STATE: `${ROOT}/api/v2/application/state`,
  KUA_GET_APP_STATE: `${ROOT}/api/v2/application/state/appId/{appId}`,
  UPDATE_APP_STATE: `${ROOT}/api/v2/application/update`,
  VALIDATE_MERCHANT: `${CA_SERVICES}/validate-merchant-profile`,
  SEND_OTP: `${ROOT}/v2/otp/send`,
  VERIFY_OTP: `${ROOT}/v2/otp/verify`,
  POST_CONSENT: `${ROOT}/v3/secured/consents`,
  SAVE_PROMOTOR_2: `${CA_SERVICES}/{appId}/promoterDetails`,

  // Documents and captures
  POST_DOC: DOCS,
  DOC_APP_ID: `${DOCS}/appId/{appId}`,
  NSDL_API_URL: `${ROOT}/api/v2/validatePanData`,
  AADHAAR_VAULT: `${ROOT}/validation/api/v1/getAadhaarNumber`,
  BIOMETRIC_KUA: `${DOCS}/aadhaar/kua`,
  BIOMETRIC_KUA_BIO: `${ROOT}/api/v2/biometric/aadhaar/kua`,
  BIOMETRIC_AUA: `${DOCS}/aadhaar/aua?appId={appId}`,
  BIOMETRIC_AUA_BIO: `${ROOT}/api/v2/biometric/aadhaar/aua?appId={appId}`,
  SAVE_FACE_RD_STATE: `${DOCS}/saveFaceRdState`,

  // Details
  CUSTOMER_PROFILE_DROPDOWN_VALUES: `${READER}/loadData/getBasicDetailsDropDownValues`,
  MER_DETAILS_URL: `${CA_SERVICES}/custOnbDetails`,
  SAVE_CUSTOMERS: WRITER,
  SAVE_CUSTOMER: `${WRITER}/{customerId}/details`,
  FETCH_GST_UDYAM_LIST: `${DOCS}/appId/{appId}/getPanFetchedDocs`,
  POST_ONB_TYPE: `${CA_SERVICES}/custOnbDetails`,
  PIN_DETAILS: `${ROOT}/api/v2/validate/{pincode}`,
  VERIFY_IMAGES_URL: `${ROOT}/cust_writer/shop_photo/api/v1/customers/{customerId}/shop-details-verification`,
  SAVE_CORR_ADDRESS_URL: `${WRITER}/{customerId}/corr-address?isCorrAddrSameAsPermAddr=false`,
  BUSINESS_PROFILE_VALUE: `${ROOT}/api/v1/loadData/businessProfileValues`,
  BUSINESS_DETAILS_REL_PATH: `${WRITER}/{customerId}/business-profile`,
  SAVE_NOMINEE: `${WRITER}/{customerId}/nominees`,
  SAVE_GUARDIAN: `${WRITER}/{customerId}/nominees/guardian`,

  // Review and declarations
  BUSINESS_PROFILE: `${READER}/business-profile`,
  BASIC_DETAILS: `${READER}/addressProfile`,
  NOMINEE_DETAILS: `${READER}/nominees`,
  GUARDIAN_DETAILS: `${READER}/nominees/guardian`,
  T_N_C_RISK_CATEGORY: `${WRITER}/{customerId}/declarations`,
  CIBIL_CREDIT_ASSMNT: `${CA_SERVICES}/{appId}/getCreditAssessment`,

  // Fee and account
  GET_SUBCRIPTION_PLAN: `${AFTER_AUA}/onb-fee/fetch-plans`,
  GET_QR_STRING: `${AFTER_AUA}/onb-fee/generate-qr-string`,
  GET_TRAN_ENQUIRY_STATUS: `${AFTER_AUA}/onb-fee/transaction-enquiry`,
  REFUND_URL: `${AFTER_AUA}/onb-fee/transaction-refund`,
  UPDATE_APP_STATE_AFTER_AUA: `${ROOT}/wdtToken/api/v2/application/update`,
  FETCH_CUST_PROFILE: `${AFTER_AUA}/customer/profile`,
};
