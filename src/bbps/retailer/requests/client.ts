import {
  clientOf,
  encryptedGet,
  encryptedPost,
  plainGet,
  screenDensity,
} from '@/bbps/common/requests/clientOf';
import {createBankRequest} from '@/host/RNNetworkBridgeRetailer';
import {Constants} from '../Constants';

const {channel, userAgent} = Constants;

/** The kinds of request of the retailer edition. */
export const client = clientOf(createBankRequest, {
  fetchFieldsResponse: {...plainGet, headers: {'user-agent': userAgent, channel}},
  fetchDropdownFields: {...plainGet, headers: {channel}},
  getCategories: {...plainGet, headers: {channel}, params: {density: screenDensity(), channel}},
  fetchBillDetails: encryptedPost,
  fetchPurposeResponse: encryptedPost,
  getMyBills: encryptedPost,
  getOffersList: encryptedPost,
  fetchCcf: encryptedPost,
  checkLimitEnquiryValidation: encryptedPost,
  checkPanValidation: encryptedPost,
  fetchMerchantProfile: encryptedGet,
  checkBBPSRequestStatus: {...plainGet, headers: {'Content-Type': 'application/json'}},
  createBBPSRequest: encryptedPost,
});
