// The steps of a payment: the customer's limit or PAN, then the payment itself or its page.

import type {InitiationReply} from '@/bbps/common/payment/paymentPayload';
import type {BridgeResult, Payload, ResponseEnvelope} from '@/host/bankRequest';
import {readFigure} from '@/shared/readFigure';
import {Constants} from '../Constants';
import {client} from './client';

export interface Payment {
  payload: Payload;
  /** The agent's mobile number. */
  mobile?: string;
}

export interface PanDetails {
  panNumber: string;
  panHolderName: string;
  dob: string;
}

/** The reply has no envelope. If it has a `billAmount`, the payment went through. */
export interface DirectPaymentReply extends ResponseEnvelope {
  billAmount?: string | number | null;
  messageText?: string;
  token?: string;
}

export const checkLimitEnquiryValidation = ({payload}: Payment) =>
  client.checkLimitEnquiryValidation({
    path: Constants.fetchLimitEnquiryUrl,
    payload: {
      customerNumber: payload.customerId,
      feSessionId: payload.feSessionId,
      amount: readFigure(payload.paymentAmt),
      billerId: payload.biller,
    },
  });

export const checkPanValidation = ({payload}: Payment, {panNumber, panHolderName, dob}: PanDetails) =>
  client.checkPanValidation({
    path: Constants.fetchPanValidationUrl,
    payload: {
      pan: panNumber.trim().toUpperCase(),
      name: panHolderName.trim(),
      dateOfBirth: dob.trim(),
      mobileNumber: payload.customerId,
      feSessionId: payload.feSessionId,
    },
  });

export const payDirectly = (
  {payload, mobile}: Payment,
  onLate: (result: BridgeResult<DirectPaymentReply>) => void,
) => client.fetchPurposeResponse({path: Constants.payBillURL, payload, headers: {mobile}, onLate});

/** Requests the bank's payment page. The total is sent without fees. */
export const initiatePayment = ({payload, mobile}: Payment) =>
  client.fetchPurposeResponse<InitiationReply>({
    path: Constants.initiatepaymentUrl,
    payload: {...payload, totalAmount: payload.paymentAmt},
    headers: {mobile},
  });
