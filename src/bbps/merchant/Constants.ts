// The fixed values of the merchant edition.

import {settings} from '@/settings';
import {BillPayHelper} from './BillPayHelper';

const {merchantTestPayments, merchantTestBank, merchantPortal} = settings.hosts;

/** The path of a service at the host's own address. In production it has a prefix. */
const service = (SIT: string) => ({SIT, Prod: `/merchant/${SIT.replace(/^\//, '')}`});

const byEnvironment = {
  fetchFieldsUrl: service('/utl/frontend/fields/'),
  fetchBillUrl: service('/utl/frontend/merchant/fetchBill/'),
  initiatepaymentUrl: service('/utl/frontend/merchant/payment/initiatepayment'),
  getCategoriesUrl: service('api/v1/merchant/utility/categories?density=HDPI'),
  initiateRefundUrl: service('utl/frontend/merchant/payment/initiaterefund'),
  bbpsCheckRequestUrl: service('/utl/frontend/merchant/onboard/status'),
  bbpsCreateRequestUrl: service('/utl/frontend/merchant/onboard/bbps'),
  transactionHistoryUrl: {
    SIT: `https://${merchantTestPayments}:${settings.ports.merchantTestPayments}/payments/api/v1/payments/transactions/history`,
    Prod: `https://${merchantPortal}/RetailerPortal/api/v1/payments/transactions/history`,
  },
  transactionHistoryDetailsUrl: {
    SIT: `https://${merchantTestBank}/utl/frontend/merchant/transaction/detail/`,
    Prod: '/merchant/utl/frontend/merchant/transaction/detail/',
  },
  merchantProfileUrl: {
    SIT: `https://${merchantTestBank}/aadhaarPayApi/getProfile-msisdn/`,
    Prod: `https://${merchantPortal}/RetailerPortal/getProfile-msisdn`,
  },
  transactionHistoryPartnerId: {SIT: '4000000009', Prod: '4000000022'},
  bbpsNpciAgentId: {SIT: settings.codes.bbpsNpciAgentIdSIT, Prod: ''},
  /** The name of the salt among the host's keys. */
  bbpsTxnSalt: {SIT: 'bbpsTxnSaltSit', Prod: 'bbpsTxnSaltProd'},
} as const;

type Pairs = typeof byEnvironment;

/** Returns the value for test or production. The host says which, and is asked only when the value is needed. */
export const inEnvironment = <Stem extends keyof Pairs>(stem: Stem): Pairs[Stem]['SIT' | 'Prod'] =>
  byEnvironment[stem][BillPayHelper.isDebug() ? 'SIT' : 'Prod'];

export const firebaseEvents = {
  bbpsRightsRequested: 'BBPS_RightsRequested',
  bbpsCategory: 'BBPS_Category',
  bbpsBillFetchAttempt: 'BBPS_BillFetchAttempt',
  bbpsBillFetchSuccess: 'BBPS_BillFetchSuccess',
  bbpsPaymentProceedAttempt: 'BBPS_PaymentProceedAttempt',
  bbpsPaymentProceedSuccess: 'BBPS_PaymentProceedSuccess',
  bbpsPaymentProceedFailure: 'BBPS_PaymentProceedFailure',
  bbpsBillsTransactionHistory: 'BBPS_BillsTransactionHistory',
  bbpsRefund: 'BBPS_Refund',
  bbpsEnterOTP: 'BBPS_EnterOTP',
  bbpsRefundInitiate: 'BBPS_RefundInitiate',
};

export const Constants = {
  channelMAPP: 'MAPP',
  langValue: '001',
  contentType: 'application/json',
  oneBillUrl: 'vtm/utilities/onebill/view',

  // The agent's rights
  onBoardingCustType: 'MER',
  bbpsCheckRequestUrlErrorCodeSIT: 'VTMHEP000',
  billpaymentText: 'bill payments',
  accessRequestText: 'access request',
  infoProfileText:
    'to register for your bill payments rights, please update the following information in your profile.',
  revisitToRequestText:
    'please edit your profile by clicking on the button below and revisit to request your BBPS rights.',
  billPaymentAccessText: 'bill payment access request',
  requestInProgressText: 'request in progress',
  lowerOk: 'ok',
  provideConsentText: 'please provide your consent to the t&c listed below to',
  completeRegisteringText: ' complete registering your request for bill payment rights.',
  submitText: 'submit',
  checkTncText: 'Please check T&C to proceed',
  registeredRequestText: 'request registered',
  upgradeFlowText:
    'to enable bill payments on your merchant account, please upgrade your account using mobile number linked with your aadhaar.',
  requestInFailedText: 'request failed',
  requestFailedMessageText: 'We are facing delay in providing the transcation rights.',
  reachOutText: 'for more queries, reach out to us at:',
  merchantEmail: settings.texts.merchantEmail,
  merchantNumber: settings.texts.merchantNumber,
  bbpsTermsText: 'BBPS agent terms and conditions',

  // History and refunds
  transactionHistoryUseCases: 'merchant.utilities.bbps',
  verificationTokenUrl: 'v2/otp/send',
  resendBillReceiptUrl: 'utl/frontend/resendReceiptData/',
  prefixMobileNumber: '91',
  dummyOTP: settings.codes.dummyOTP,
  transactionHistory: 'transaction history',
  emptyText: 'Its empty here',
  checkTransactionText: 'check back after your first transaction',
  otpText: 'please enter the OTP sent to the customer mobile number',
  refundSuccessfullyText: 'Your refund has been initiated',
  mayBeRefundedText: 'This refund may have gone through. Please search again before repeating it.',
  transactionIdText: 'transaction ID',
  amountPaidText: 'amount paid',
  transactionStatusText: 'transaction status',
  caNumberText: 'CA number',
  bbpsTransactionIdText: 'BBPS transaction ID',
  customerMobText: 'customer mob no.',
  refundExpiryDateText: 'refund expiry date',
  txnDate: 'txn date & time',
  paymentMode: 'Payment mode',
  resendReceipt: 'Resend Receipt',
  success: 'success',
};
