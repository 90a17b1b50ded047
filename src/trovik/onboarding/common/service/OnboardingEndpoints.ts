// The addresses of the request service. The paths are written as the services expect them, mistakes included.
import {settings} from '@/settings';
import {idProdEnvironment} from '@/trovik/core/environment';

const base = (production: string, test: string) => () =>
  idProdEnvironment
    ? `https://${settings.hosts.production}/${production}`
    : `https://${settings.hosts.test}/${test}`;

const BASE_URL = base('trovikapp/', 'ret130/');
const RET_BASE_URL = base('trovikapp/', 'ret150/');
const getAPIBaseForBankDetails = base('ca_mapp/', 'cmsb2b/ca_mapp/');

interface Endpoint {
  method: 'GET' | 'POST';
  /** Returns the whole address. Throws if the path needs an `id` and there is none. */
  api: (argument?: {id?: string}) => string;
}

const endpoint =
  (method: Endpoint['method'], baseUrl: () => string) =>
  (path: string): Endpoint => ({
    method,
    api: ({id} = {}) =>
      baseUrl() +
      path.replace('{id}', () => {
        if (!id) throw new Error(`No id for ${path}`);
        return encodeURIComponent(id);
      }),
  });

const get = endpoint('GET', BASE_URL);
const post = endpoint('POST', BASE_URL);
const retailerGet = endpoint('GET', RET_BASE_URL);
const retailerPost = endpoint('POST', RET_BASE_URL);
const directoryGet = endpoint('GET', getAPIBaseForBankDetails);

export const OnboardingEndpoints = {
  // OTP and application
  sendOTP: post('v2/otp/send'),
  sendEmailOTP: post('v2/otp/send'),
  verifyOTP: post('v2/otp/verify'),
  createAppId: post('dist/api/v1/application/create'),
  getAppState: get('dist/api/v1/application/state/appId/{id}'),
  cancelApplication: post('dist/api/v1/application/state/appId/{id}/Cancelled'),
  getAsyncEnquiry: post('dist/api/v1/application/state/async/enquiry'),
  submitReview: post('dist/api/v1/application/state/review/appId/{id}'),
  getApplicationStatus: get('dist/api/v1/post-onb/application-status/{id}'),

  // A distributor's steps
  getProfileDetails: get('dist/api/v1/get/profile?appId={id}'),
  saveProfile: post('dist/api/v1/save/profile'),
  verifyProfile: post('dist/api/v1/save/profile-verify'),
  createnewCustomer: post('dist/api/v1/create-new-customer'),
  getDistributorShopDetails: get('dist/api/v1/get/dist-office?appId={id}'),
  saveDistOfficeDetails: post('dist/api/v1/save/dist-office'),
  getNomineeDetails: get('dist/api/v1/get/nominee?appId={id}'),
  saveNomineeDetails: post('dist/api/v1/save/nominee'),
  getSettlementDetails: get('dist/api/v1/get/settlement/account?appId={id}'),
  saveSettlementDetails: post('dist/api/v1/save/settlement/account'),
  getSecurityDepositData: get('dist/api/v1/get/security?appId={id}'),
  saveSecurityDetails: post('dist/api/v1/save/security-deposit'),
  getSummaryDetails: get('dist/api/v1/get/summary?appId={id}'),

  // Lists and consents
  getstaticData: get(
    'dist/api/v1/get/static?types=business,language,eduction,payment,turnover,source_income',
  ),
  getRelationshipData: get('dist/api/v1/get/static?types=relationship'),
  getSecurityData: get('dist/api/v1/get/static?types=security,payment'),
  getDocumentData: get('dist/api/v1/get/static?types=upload_documents'),
  getConsentData: get('dist/api/v1/get-consents'),
  saveDiligenceConsent: post('dist/api/v1/save-consents'),
  getAddress: get('/api/v1/pincodes/{id}'),

  // Documents and Aadhaar
  saveDocStore: post('dist/api/v1/docs/doc-store'),
  getAllDocuments: get('dist/api/v1/docs/doc-store/appId/{id}?docCategory=upload_documents'),
  deleteDocument: post('dist/api/v1/docs/doc-store/delete/docId//{id}'),
  validateDocuments: get('dist/api/v1/docs/validate/{id}'),
  KUAdetails: post('dist/api/v1/docs/aadhaar/kua'),
  saveAUABiometricData: post('dist/api/v1/docs/aadhaar/aua?appId={id}'),

  // Uploads
  uploadDocFile: retailerPost('api/v1/files'),
  uploadFile: retailerPost('api/v2/files'),

  // A retailer's re-KYC
  rekycVerifyOTP: retailerPost('rekyc2/otp/application/verify'),
  getRetRekycAppState: retailerGet('rekyc2/application/dashboard/{id}'),
  getRetRekycConsent: retailerGet('rekyc2/getstatic-contents'),
  saveRetFatcaDiligenceConsent: retailerPost('rekyc2/save-consent'),
  getRetRekycProfileDetails: retailerGet('dist/api/v1/get/profile?appId={id}'),
  retTrovikAuthBiometricData: retailerPost('rekyc2/application/aua'),
  getShopDetails: retailerGet('rekyc2/shop-details'),
  uploadShopFile: retailerPost('api/v1/dms/file-upload?actorType=RET'),
  getRekycSummaryDetails: retailerGet('rekyc2/summary'),
  saveRekycOfficeDetails: retailerPost('rekyc2/update/shop-details'),
  submitRekycReview: retailerPost('rekyc2/summary/review'),
  checkDeviation: retailerGet('captureLatLong/api/v1/deviationCheck'),
  getRekycStatus: retailerPost('rekyc2/summary-view'),

  // A shop's new address
  verifyShopEditRequest: retailerGet('v1/shopAddUpd/reqDetails'),
  shopAddressVerifyOTP: retailerPost('api/v1/shopAddUpd/application/verify'),
  saveShopAddressDetails: retailerPost('api/v1/shopAddUpd/captureAddress'),
  getShopEditDetails: retailerGet('api/v1/shopAddUpd/shopDetails'),
  getShopEditConsent: retailerGet('rekyc2/getstatic-contents'),
  saveShopEditConsent: retailerPost('rekyc2/save-consent'),
  saveShopEditAuth: retailerPost('rekyc2/shop-update/aua'),
  updateShopAddressStatus: retailerPost('api/v1/shopAddUpd/updateStatus'),
  getShopAddressStatus: retailerPost('api/v2/retailers/shop-update/summary-view'),

  // A retailer's onboarding
  getOnboardingSummary: retailerPost('api/v3/application/summary'),
  cancelOnboardingApplication: retailerPost('api/v3/application/cancel'),

  // The bank directory. The addresses of states, districts and branches begin with this one.
  getBank: directoryGet('ca_banks/api/v1/banks'),
} satisfies Record<string, Endpoint>;
