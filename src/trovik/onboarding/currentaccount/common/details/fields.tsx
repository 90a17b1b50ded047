// The opening's fields, bound to a form in which each field has an error of its own.

import {CustomTextInput, type CustomTextInputProps} from '@/shared/ui/CustomTextInput';
import {FormDetail, type TextOf} from '@/trovik/onboarding/common/form/FormField';
import {type Form, useError, useValue} from '@/trovik/onboarding/common/form/form';
import {textInputLook} from '@/trovik/onboarding/common/widgets/theme';
import {CustomDatePicker} from '../widgets/CustomDatePicker';
import {PickList, type PickListProps} from './PickList';

interface Binding<Values> {
  form: Form<Values>;
  name: TextOf<Values>;
  /** For a field whose change does more than set its value and take its error away. */
  onChange?: (text: string) => void;
}

type Bound<Values, Props> = Binding<Values> & Omit<Props, 'text' | 'value' | 'onChange'>;

function useBinding<Values>({form, name, onChange}: Binding<Values>) {
  return {
    text: useValue(form, name) as string,
    error: useError(form, name),
    onChange: onChange ?? ((text: string) => form.correct({[name]: text} as Partial<Values>)),
  };
}

/** An `error` that it is given shows while the form has none for it. */
export function TextField<Values>({form, name, onChange, ...field}: Bound<Values, CustomTextInputProps>) {
  const bound = useBinding({form, name, onChange});
  // An edit may start from a longer text. Android would show it cut, while the whole is sent.
  const maxLength = field.maxLength && Math.max(field.maxLength, bound.text.length);
  return (
    <CustomTextInput
      {...field}
      {...bound}
      maxLength={maxLength}
      look={textInputLook}
      error={bound.error ?? field.error}
    />
  );
}

/** `readOnly` where the only choice has been made for good: a label with its value. */
export function ListField<Values>({
  form,
  name,
  onChange,
  readOnly,
  ...field
}: Bound<Values, PickListProps> & {readOnly?: boolean}) {
  const {text, ...bound} = useBinding({form, name, onChange});
  return readOnly ? (
    <FormDetail form={form} name={name} label={field.label} />
  ) : (
    <PickList {...field} {...bound} value={text} />
  );
}

export function BirthDateField<Values>({label, ...binding}: Binding<Values> & {label: string}) {
  const {text, ...bound} = useBinding(binding);
  return <CustomDatePicker {...bound} placeHolder={label} value={text} required />;
}
