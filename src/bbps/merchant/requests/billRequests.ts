// The requests to the bank between the landing and the payment page.

import type {FieldsReply} from '@/bbps/common/biller/fetchedBill';
import type {BillerPageReply} from '@/bbps/common/biller/useBillerForm';
import type {CategoriesReply} from '@/bbps/common/landing/useCategories';
import type {InitiationReply} from '@/bbps/common/payment/paymentPayload';
import type {Life} from '@/bbps/common/shell/OpeningContext';
import {askHost} from '@/host/askHost';
import type {Payload} from '@/host/bankRequest';
import {getbankUtilitiesParams, getFessionId} from '@/host/RNVTMUtilityBridge';
import {Constants, inEnvironment} from '../Constants';
import {afterHost} from './afterHost';
import {client} from './client';

/** Both values can be put into a path as they are. */
export interface Category {
  version: string;
  subCategory: string;
}

export const getCategories = () =>
  client.getCategories<CategoriesReply>({path: inEnvironment('getCategoriesUrl')});

export const loadBillerPage = ({version, subCategory}: Category, life: Life) =>
  afterHost(askHost(getbankUtilitiesParams), life, () =>
    client.fetchFieldsResponse<BillerPageReply>({
      path: `${inEnvironment('fetchFieldsUrl')}${version}/${subCategory}/1`,
    }),
  );

export const fetchBill = ({version, subCategory}: Category, payload: Payload, life: Life) =>
  afterHost(getFessionId(), life, session =>
    client.fetchBillDetails<FieldsReply>({
      path: `${inEnvironment('fetchBillUrl')}${version}/${subCategory}`,
      payload: {...payload, channel: Constants.channelMAPP, feSessionId: session?.feSessionId},
    }),
  );

export const fetchSavedBill = (payload: Payload) =>
  client.fetchBillDetails<FieldsReply>({
    path: `${inEnvironment('fetchBillUrl')}1/${payload.subCategory}`,
    payload,
  });

export const initiatePayment = (payload: Payload, life: Life) =>
  afterHost(getFessionId(), life, session =>
    client.fetchPurposeResponse<InitiationReply>({
      path: inEnvironment('initiatepaymentUrl'),
      payload: {...payload, feSessionId: session?.feSessionId},
    }),
  );
