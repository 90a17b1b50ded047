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
  /** Needed only if a change does more than set the field's value and remove its error. */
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

/** The given `error` is shown only if the form has none for this field. */
export function TextField<Values>({form, name, onChange, ...field}: Bound<Values, CustomTextInputProps>) {
  const bound = useBinding({form, name, onChange});
  // An edit may start from a longer text. Android would show only part of it, but the app would send all.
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

/** With `readOnly` it is a label with its value, for a choice that can't be changed. */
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
