import {
  clientOf,
  encryptedGet,
  encryptedPost,
  plainGet,
  screenDensity,
} from '@/bbps/common/requests/clientOf';
import {createBankRequest} from '@/host/RNNetworkBridge';
import {Constants} from '../Constants';

const headers = {channel: Constants.channelMAPP};

/** The kinds of request of the merchant edition. */
export const client = clientOf(createBankRequest, {
  fetchFieldsResponse: {...plainGet, headers},
  fetchDropdownFields: {...plainGet, headers},
  fetchBillDetails: {...encryptedPost, headers, timeout: 30},
  fetchPurposeResponse: encryptedPost,
  getCategories: {...plainGet, headers, params: {density: screenDensity()}},
  getMyBills: encryptedPost,
  getTransactionHistory: encryptedPost,
  getTransactionHistoryDetails: plainGet,
  sendOtp: encryptedPost,
  verifyOtp: encryptedPost,
  fetchMerchantProfile: {...encryptedGet, timeout: 30},
  checkBBPSRequestStatus: {...plainGet, headers: {'Content-Type': Constants.contentType}, timeout: 30},
  createBBPSRequest: {...encryptedPost, timeout: 30},
  resend_Receipt: encryptedGet,
});
