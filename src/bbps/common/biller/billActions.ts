// Reads a fetched bill, and decides what is opened for it and for a saved bill.
import type {BridgeResult, Payload, ResponseEnvelope} from '@/host/bankRequest';
import {recordsIn} from '@/shared/asSent';
import {type FieldDescriptor, FieldType, isAmount, saysYes} from '../form/FieldDescriptor';
import {messageOf, outcomeOf} from '../requests/outcome';
import type {AmountEntryParams} from '../routes';

export type FieldsReply = ResponseEnvelope<{fields: FieldDescriptor[]}>;

/** A reply without fields is a refusal, whatever its status. */
export function billIn(result: BridgeResult<FieldsReply>) {
  const fields = outcomeOf(result).data?.fields;
  return Array.isArray(fields) ? {fields: recordsIn<FieldDescriptor>(fields)} : {message: messageOf(result)};
}

/** Whether there is no bill to show: then the user enters the amount. */
export const skipFetch = (fields: FieldDescriptor[]) => saysYes(fields, 'skipFetch');

export function amountEntryOf(fields: FieldDescriptor[]): AmountEntryParams {
  const isZeroAmount = saysYes(fields, 'isZeroAmount');
  const partial = fields.findLast(field => field.apiKey === 'isPartial');
  return {
    enterAmountList: fields
      .filter(field => field.apiKey !== 'isPartial')
      .map(field =>
        isAmount(field) ? {...field, type: FieldType.numeric, value: isZeroAmount ? '' : field.value} : field,
      ),
    payload: partial ? {isPartial: partial.value} : {},
  };
}

/** What the button of a saved bill does. */
export const ButtonAction = {
  directPayFlow: 'DP',
  fetchAndPay: 'F',
  fetchFlow: 'FP',
  paid: 'P',
  /** A bill without a due date; the retailer's edition only. */
  booking: 'FPWDD',
};

type SavedBillActions = Record<
  'goToAmountScreen' | 'fetchBillNative' | 'fetchBills',
  (bill: Payload) => Promise<void>
>;

/** Opens a saved bill: in this app if it is fetched and of the new flow, otherwise in the host's own screens. */
export async function billDetailsCardTapped(bill: Payload, actions: SavedBillActions): Promise<void> {
  if (!Object.values<unknown>(ButtonAction).includes(bill.buttonAction)) return;
  if (bill.buttonAction === ButtonAction.directPayFlow) await actions.goToAmountScreen(bill);
  else if (String(bill.isNewFlow) === '1') await actions.fetchBills(bill);
  else await actions.fetchBillNative(bill);
}
