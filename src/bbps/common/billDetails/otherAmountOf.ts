import type {Payload} from '@/host/bankRequest';
import {billsOf, type FieldDescriptor, FieldType, isAmount} from '../form/FieldDescriptor';
import {enteredValue} from '../form/fieldText';
import type {FormState} from '../form/formState';
import type {AmountEntryParams} from '../routeTypes';

/** Splits a bill for the amount entry: its amount and buttons become the form, the rest is passed on as values. */
export function otherAmountOf({fields, index}: FormState): AmountEntryParams {
  const enterAmountList: FieldDescriptor[] = [];
  const payload: Payload = {};
  for (const field of fields) {
    const {apiKey, type, selectedValue} = field;
    if (type === FieldType.button) enterAmountList.push(field);
    if (isAmount(field)) {
      const value = type === FieldType.radioButton ? billsOf(field)[index]?.billAmount : field.value;
      enterAmountList.push({...field, type: FieldType.numeric, isVisible: '1', value});
    } else if (apiKey) {
      payload[apiKey] = type === FieldType.dropDown ? selectedValue?.code : enteredValue(field);
    }
  }
  return {enterAmountList, payload};
}
