import {Field} from '@/shared/ui/Field';
import {texts} from '../texts';
import type {Form} from './createForm';
import {FieldType, isAmount, textOf} from './FieldDescriptor';
import {beforeDot, typedText} from './fieldText';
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
  const rule = ruleOf(field, 'maxLength') ?? ruleOf(field, 'fixedLength');
  const length = Number(rule?.value) || LONGEST_TEXT;
  const takesDigits = field.type === FieldType.numeric || isAmount(field);
  const check = () => void form.check(field.key);

  /**
   * A number that is too long is cut before its blanks are removed, as Android does it. Otherwise "+91 98765 43210"
   * would pass as "+919876543" in a field of ten.
   */
  function change(text: string) {
    const isTooLong = beforeDot(typedText(field, text)).length > length;
    form.updateTextFieldValue(field, isTooLong ? text.slice(0, length) : text);
  }

  return (
    <Field
      label={field.label}
      value={textOf(field)}
      error={field.errorMessageValue || customerNumberHint(field, customerId)}
      keyboardType={takesDigits ? 'number-pad' : 'default'}
      // A number may be pasted with blanks, which are removed only after Android has cut the text.
      maxLength={takesDigits && !textOf(field) ? LONGEST_TEXT : length}
      autoCorrect={false}
      autoComplete="off"
      returnKeyLabel={texts.done}
      onChangeText={change}
      onBlur={check}
      onSubmitEditing={check}
    />
  );
}
