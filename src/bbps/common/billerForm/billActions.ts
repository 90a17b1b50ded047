// What a fetched bill leads to, from the biller form and from the saved bills.
import type {BridgeResult, Payload, ResponseEnvelope} from '../../../host/bankRequest';
import {type FieldDescriptor, FieldType, isAmount, recordsIn, saysYes} from '../form/FieldDescriptor';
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
export const ButtonAction = {directPayFlow: 'DP', fetchAndPay: 'F', fetchFlow: 'FP'};

const fetchingActions: unknown[] = [ButtonAction.fetchAndPay, ButtonAction.fetchFlow, 'P', 'FPWDD'];

type Ways = Record<'goToAmountScreen' | 'fetchBillNative' | 'fetchBills', (bill: Payload) => unknown>;

/** A saved bill goes to the host's own screens, unless it is fetched and of the new flow. */
export function billDetailsCardTapped(bill: Payload, ways: Ways): void {
  if (bill.buttonAction === ButtonAction.directPayFlow) ways.goToAmountScreen(bill);
  if (!fetchingActions.includes(bill.buttonAction)) return;
  if (String(bill.isNewFlow) === '1') ways.fetchBills(bill);
  else ways.fetchBillNative(bill);
}
