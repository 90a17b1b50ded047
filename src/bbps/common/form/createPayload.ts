import type {Payload} from '@/host/bankRequest';
import {billsOf, type FieldDescriptor, FieldType, isAmount, isTextField} from './FieldDescriptor';
import type {FormRules} from './FormRules';
import {enteredValue} from './fieldText';
import {activeFields, type FormState} from './formState';

export interface FormPayload extends Payload {
  /** For a biller that is paid without a bill: the form that asks for the amount. */
  fieldList?: FieldDescriptor[];
}

/** The values of the active fields, shown or hidden, by `apiKey`. If two fields share one, the later field counts. */
export function createPayload(state: FormState, rules: FormRules): FormPayload {
  const fields = activeFields(state);
  const payload: FormPayload = {};
  for (const field of fields) {
    const {apiKey, type, selectedValue} = field;
    const bill = type === FieldType.radioButton && billsOf(field)[state.index];
    if (!apiKey) continue;
    if (bill) payload[apiKey] = rules.sentValueOf(bill);
    else if (isTextField(field) || type === FieldType.leftRight) payload[apiKey] = enteredValue(field);
    else if (type === FieldType.dropDown && selectedValue) {
      payload[apiKey] = selectedValue.code;
      for (const flag of rules.flags) if (selectedValue[flag]) payload[flag] = selectedValue[flag];
    }
  }
  if (rules.flags.some(flag => payload[flag] === '1')) {
    payload.fieldList = fields
      .filter(field => field.type === FieldType.button || (isAmount(field) && field.isVisible === '0'))
      .map(({key: _, ...field}) => ({...field, isVisible: '1'}));
  }
  return payload;
}
