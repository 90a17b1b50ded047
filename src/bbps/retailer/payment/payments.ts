// Builds the payload of a retailer's payment. The two screens merge their records in different orders.

import type {FieldDescriptor} from '@/bbps/common/form/FieldDescriptor';
import {amountEntryPayload, withBbpsMarks} from '@/bbps/common/payment/paymentPayload';
import type {Payload} from '@/host/bankRequest';
import type {BankUtilitiesAdditionParameter as HostRecord} from '@/host/RNVTMUtilityBridgeRetailer';
import {Constants} from '../Constants';
import type {Payment} from '../requests/paymentRequests';

interface Parts {
  host: HostRecord;
  filled: Payload;
  mpin: string;
}

const withoutSession = ({feSessionId: _, ...record}: HostRecord) => record;

const completed = (payload: Payload, {host, mpin}: Parts): Payment => ({
  mobile: host.customerId === undefined ? undefined : String(host.customerId),
  payload: {
    ...payload,
    bbpsStatus: false,
    customerAuthType: Constants.authType,
    customerAuthValue: mpin,
    terminalID: payload.agentId,
    languageId: Constants.languageText,
    channel: Constants.channel,
    customerId: payload.customerMobileNo,
  },
});

export function billPayment(parts: Parts, fields: FieldDescriptor[], isAmountText = false): Payment {
  const {host, filled} = parts;
  const {agentId, geoCode, postalCode} = host;
  const merged: Payload = {...withoutSession(host), ...withBbpsMarks(filled), agentId, geoCode, postalCode};
  const valueUnder = (apiKey: string) => fields.find(field => field.apiKey === apiKey)?.value;
  return completed(
    {
      ...merged,
      paymentAmt: isAmountText ? String(merged.billAmount) : merged.billAmount,
      customerName: valueUnder('customerName'),
      BillNumber: valueUnder('billNumber'),
    },
    parts,
  );
}

export function amountPayment(parts: Parts, opener: Payload): Payment {
  const layers = {host: withoutSession(parts.host), filled: parts.filled, opener};
  return completed({...amountEntryPayload(layers, 'paymentAmt'), isBBPS: true}, parts);
}
