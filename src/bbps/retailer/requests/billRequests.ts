// The requests to the bank before a payment: categories, forms, bills and fees.

import type {FieldsReply} from '@/bbps/common/biller/fetchedBill';
import type {BillerPageReply} from '@/bbps/common/biller/useBillerForm';
import type {CategoriesReply} from '@/bbps/common/landing/useCategories';
import {anyMessageOf, messageOf, type Outcome} from '@/bbps/common/requests/outcome';
import type {BridgeError, Payload, ResponseEnvelope} from '@/host/bankRequest';
import {Constants} from '../Constants';
import {client} from './client';

const {channel, version, languageText} = Constants;

export const getCategories = () =>
  client.getCategories<CategoriesReply>({path: Constants.categoriesURL.replace('{channel}', channel)});

export function loadBillerPage(subCategory: string) {
  const category = subCategory === Constants.fastTagSmall ? Constants.fastTagCaps : subCategory;
  return client.fetchFieldsResponse<BillerPageReply>({
    path: `${Constants.fetchFieldsURL}${version}/${category}/1`,
  });
}

/** Some billers have no bills: they validate the customer instead. */
export function fetchBill(subCategory: string, payload: Payload) {
  const [service, reqType] =
    payload.isValidateAndPay === '1'
      ? [Constants.fetchValidateAndPayBillUrl, Constants.BillValidate]
      : [Constants.fetchBillURL, Constants.BillFetch];
  return client.fetchBillDetails<FieldsReply>({
    path: `${service}${version}/${subCategory}`,
    payload: {
      ...payload,
      customerId: payload.customerMobileNo,
      terminalId: payload.agentId,
      langId: languageText,
      reqType,
      channel,
    },
  });
}

export const fetchSavedBill = (payload: Payload) =>
  client.fetchBillDetails<FieldsReply>({
    path: `${Constants.fetchBillURL}${version}/${payload.subCategory}`,
    payload,
  });

export type FeeReply = Record<
  'cusConvFee' | 'couCusConvFee',
  {fieldName?: string; ccfValue?: number | string}
>;

/**
 * Any reply with data counts, whatever its status. `isLost`: the bank hasn't refused, as there was no reply, or only a
 * gateway's, which has neither `meta` nor a text.
 */
export async function fetchCcf(payload: Payload): Promise<Outcome<FeeReply> & {isLost?: boolean}> {
  const result = await client.fetchCcf<ResponseEnvelope<FeeReply> & BridgeError>({
    path: Constants.clientCCFUrl,
    payload: {...payload, channel, languageId: languageText, bbpsChannel: Constants.bbpsChannel},
  });
  const reply = result.isSuccess ? result.response : undefined;
  if (!reply) return {message: messageOf(result), isLost: true};
  if (reply.data) return {data: reply.data};
  return {message: anyMessageOf(result), isLost: !reply.meta && !reply.messageText};
}
