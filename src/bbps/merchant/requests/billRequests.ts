// What is asked of the bank between the biller form and the payment page.
import {ask} from '../../../host/ask';
import type {BridgeResult, Payload} from '../../../host/bankRequest';
import {getbankUtilitiesParams, getFessionId} from '../../../host/RNVTMUtilityBridge';
import type {FieldsReply} from '../../common/billerForm/billActions';
import type {BillerPageReply} from '../../common/billerForm/useBillerForm';
import type {InitiationReply} from '../../common/payment/paymentPayload';
import {NO_ANSWER} from '../../common/requests/clientOf';
import {Constants, inEnvironment} from '../Constants';
import {client} from './client';

/** Both fit into a path as they are. */
export interface Category {
  version: string;
  subCategory: string;
}

/** Sends once the host has answered; nothing if it is silent. */
const after = <Answer, Reply>(
  asked: Promise<Answer>,
  send: (answer: Answer) => Promise<BridgeResult<Reply>>,
): Promise<BridgeResult<Reply>> => asked.then(send, () => NO_ANSWER);

export const loadBillerPage = ({version, subCategory}: Category) =>
  after(ask(getbankUtilitiesParams), () =>
    client.fetchFieldsResponse<BillerPageReply>({
      path: `${inEnvironment('fetchFieldsUrl')}${version}/${subCategory}/1`,
    }),
  );

export const fetchBill = ({version, subCategory}: Category, payload: Payload) =>
  after(getFessionId(), session =>
    client.fetchBillDetails<FieldsReply>({
      path: `${inEnvironment('fetchBillUrl')}${version}/${subCategory}`,
      payload: {...payload, channel: Constants.channelMAPP, feSessionId: session?.feSessionId},
    }),
  );

export const initiatePayment = (payload: Payload) =>
  after(getFessionId(), session =>
    client.fetchPurposeResponse<InitiationReply>({
      path: inEnvironment('initiatepaymentUrl'),
      payload: {...payload, feSessionId: session?.feSessionId},
    }),
  );
