import type {Payload} from '@/host/bankRequest';
import {billsOf, type FieldDescriptor, FieldType, isAmount} from '../form/FieldDescriptor';
import {enteredValue} from '../form/fieldText';
import type {FormState} from '../form/formState';
import type {AmountEntryParams} from '../routes';

/** Splits a bill: its amount and buttons make the form of the amount entry, the rest goes along as values. */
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
