// Reads a fetched bill.
import type {BridgeResult, ResponseEnvelope} from '@/host/bankRequest';
import {recordsIn} from '@/shared/asSent';
import {type FieldDescriptor, FieldType, isAmount, saysYes} from '../form/FieldDescriptor';
import {messageOf, outcomeOf} from '../requests/outcome';
import type {AmountEntryParams} from '../routeTypes';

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
