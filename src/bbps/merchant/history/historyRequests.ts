// The history's requests to the bank. If the host is silent, nothing is sent, and the result is `NO_ANSWER`.
import {sha512} from '@noble/hashes/sha2.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';
import type {Life} from '@/bbps/common/shell/OpeningContext';
import {askHost} from '@/host/askHost';
import type {BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import {getBbpsKeys, getbankUtilitiesParams} from '@/host/RNVTMUtilityBridge';
import {BillPayHelper} from '../BillPayHelper';
import {Constants, inEnvironment} from '../Constants';
import {afterHost} from '../requests/afterHost';
import {client} from '../requests/client';
import type {DateRange} from './historyRange';
import type {HistoryTransaction, HistoryTransactionDetails} from './transactions';

const {langValue, contentType} = Constants;

const PAGE_SIZE = 8;

async function signedMerchant() {
  const {merchantMsisdn} = await askHost(getbankUtilitiesParams);
  const salt = (await getBbpsKeys())[inEnvironment('bbpsTxnSalt')];
  if (!merchantMsisdn || !salt) throw new Error("The host has no merchant's number or no salt");
  return {merchantMsisdn, hash: bytesToHex(sha512(utf8ToBytes(`${merchantMsisdn}#${salt}`)))};
}

export const getTransactionHistory = ({fromDate, toDate}: DateRange, pageNumber: number, life: Life) =>
  afterHost(signedMerchant(), life, ({merchantMsisdn, hash}) =>
    client.getTransactionHistory<
      ResponseEnvelope<{transactions?: HistoryTransaction[]; totalNoOfPages?: number | string}>
    >({
      path: inEnvironment('transactionHistoryUrl'),
      payload: {
        hash,
        partnerId: inEnvironment('transactionHistoryPartnerId'),
        custMsisdn: merchantMsisdn,
        custType: 'MER',
        paginationRequired: true,
        filters: {
          fromDate: BillPayHelper.convertFormatDate(fromDate, 'fromDate'),
          toDate: BillPayHelper.convertFormatDate(toDate, 'toDate'),
          useCase: Constants.transactionHistoryUseCases,
        },
        pagination: {pageNumber, pageSize: PAGE_SIZE},
      },
    }),
  );

const idInPath = ({paymentReqId = ''}: HistoryTransaction) => encodeURIComponent(paymentReqId);

export const customerOf = (payment: HistoryTransaction) => payment.customerDetail?.custMsisdn ?? '';

export const getTransactionHistoryDetails = (payment: HistoryTransaction, life: Life) =>
  afterHost(askHost(getbankUtilitiesParams), life, merchant =>
    client.getTransactionHistoryDetails<ResponseEnvelope<HistoryTransactionDetails>>({
      path: inEnvironment('transactionHistoryDetailsUrl') + idInPath(payment),
      headers: {'content-type': contentType, 'x-access-token': merchant?.sessionToken ?? ''},
    }),
  );

/** Only a refusal usually comes in an envelope. */
export const resendReceipt = (payment: HistoryTransaction) =>
  client.resend_Receipt<ResponseEnvelope & {error?: string; message?: string}>({
    path: Constants.resendBillReceiptUrl + idInPath(payment),
    headers: {mobileno: Constants.prefixMobileNumber + customerOf(payment), contentType},
  });

export const sendOtp = (payment: HistoryTransaction, feSessionId: string) =>
  client.sendOtp<ResponseEnvelope<{verificationToken?: string}>>({
    path: Constants.verificationTokenUrl,
    payload: {
      ver: '1.0',
      feSessionId,
      languageId: langValue,
      customerId: customerOf(payment),
      requestType: 'BBPSMERCHANTREFUND',
      tempDataModel: '500',
    },
  });

/** Shows that the customer agrees to a refund: the OTP, and the token that came when it was sent. */
export interface Approval {
  otpCode: string;
  verToken: string;
}

export const initiateRefund = (
  payment: HistoryTransaction,
  {otpCode, verToken, feSessionId}: Approval & {feSessionId: string},
  onLate: (result: BridgeResult) => void,
) =>
  client.verifyOtp({
    path: inEnvironment('initiateRefundUrl'),
    payload: {
      langId: langValue,
      customerId: customerOf(payment),
      otpCode,
      verToken,
      ver: '1.0',
      feSessionId,
      paymentReqId: payment.paymentReqId,
    },
    onLate,
  });
