// What a fetched bill leads to, from the biller form and from the saved bills.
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

/** There is no bill to show: the amount is entered. */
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

type Ways = Record<'goToAmountScreen' | 'fetchBillNative' | 'fetchBills', (bill: Payload) => Promise<void>>;

/** A saved bill goes to the host's own screens, unless it is fetched and of the new flow. */
export async function billDetailsCardTapped(bill: Payload, ways: Ways): Promise<void> {
  if (!Object.values<unknown>(ButtonAction).includes(bill.buttonAction)) return;
  if (bill.buttonAction === ButtonAction.directPayFlow) await ways.goToAmountScreen(bill);
  else if (String(bill.isNewFlow) === '1') await ways.fetchBills(bill);
  else await ways.fetchBillNative(bill);
}
