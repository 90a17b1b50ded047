import {Field} from '@/shared/ui/Field';
import {texts} from '../texts';
import type {Form} from './createForm';
import {FieldType, isAmount, textOf} from './FieldDescriptor';
import type {FormField} from './formState';
import {ruleOf} from './validateFieldData';

interface Props {
  form: Form;
  field: FormField;
  /** The merchant's own number. */
  customerId?: string;
}

const LONGEST_TEXT = 250;
const sameMobileNumberRegex = /(\d)\1{9}/;

/** A hint for the user only: the form is valid all the same. */
function customerNumberHint(field: FormField, ownNumber?: string) {
  const text = textOf(field);
  if (field.apiKey !== 'customerMobileNo' || !field.isTyped || text.length !== 10) return undefined;
  if (text === ownNumber) return texts.customerMobileNoValidation;
  return sameMobileNumberRegex.test(text) ? texts.customerNumberValidText : undefined;
}

export function EditFieldComponent({form, field, customerId}: Props) {
  const length = ruleOf(field, 'maxLength') ?? ruleOf(field, 'fixedLength');
  const check = () => void form.check(field.key);
  return (
    <Field
      label={field.label}
      value={textOf(field)}
      error={field.errorMessageValue || customerNumberHint(field, customerId)}
      keyboardType={field.type === FieldType.numeric || isAmount(field) ? 'number-pad' : 'default'}
      maxLength={Number(length?.value) || LONGEST_TEXT}
      autoCorrect={false}
      autoComplete="off"
      returnKeyLabel={texts.done}
      onChangeText={text => form.updateTextFieldValue(field, text)}
      onBlur={check}
      onSubmitEditing={check}
    />
  );
}
