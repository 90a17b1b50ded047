import {View} from 'react-native';
import {Detail} from '@/shared/ui/Detail';
import {FieldError} from '@/shared/ui/FieldError';
import type {DayPattern} from '../dates';
import {AppDatePicker} from '../widgets/AppDatePicker';
import {AppDropdown, type OptionRow} from '../widgets/AppDropdown';
import {AppTextInput, type AppTextInputProps} from '../widgets/AppTextInput';
import {type Form, useError, useValue} from './form';

/** The names of the fields that hold text. */
export type TextOf<Values> = {
  [Name in keyof Values]: Values[Name] extends string ? Name : never;
}[keyof Values] &
  string;

interface Basics<Values> {
  name: TextOf<Values>;
  label: string;
  required?: boolean;
  /** The form's error stays when this field is edited. */
  keepsError?: boolean;
  /** Shows another field's error in place of its own. */
  errorOf?: TextOf<Values>;
  /** Called when the form already has the new text. */
  onEdit?: (text: string) => void;
}

/** A text field, as a row of a form's table. */
export interface FieldSpec<Values>
  extends Basics<Values>,
    Omit<AppTextInputProps, 'text' | 'onChange' | 'error'> {
  /** Returns what is kept of an edited text. */
  filter?: (text: string) => string;
  /** Renders the label with the value, which can't be changed here. */
  readOnly?: boolean;
}

type Bound<Values, Props> = Props & {form: Form<Values>};

export function useBinding<Values>({
  form,
  name,
  keepsError,
  errorOf,
  onEdit,
  ...rest
}: Bound<Values, Basics<Values>>) {
  const text = useValue(form, name) as string;
  const error = useError(form, errorOf ?? name);
  const onChange = (edited: string) => {
    (keepsError ? form.fill : form.edit)({[name]: edited} as Partial<Values>);
    onEdit?.(edited);
  };
  // An error without a message only marks its field.
  return {...rest, text, error: error === '' || error, onChange};
}

export function FormField<Values>({filter, readOnly, ...props}: Bound<Values, FieldSpec<Values>>) {
  const {onChange, ...field} = useBinding<Values>(props);
  return readOnly ? (
    <FormDetail form={props.form} name={props.name} label={props.label} />
  ) : (
    <AppTextInput {...field} onChange={text => onChange(filter ? filter(text) : text)} />
  );
}

/** A text of the form that can't be changed here. It can have an error all the same. */
export function FormDetail<Values>({
  form,
  name,
  label,
}: Bound<Values, Pick<Basics<Values>, 'name' | 'label'>>) {
  const text = useValue(form, name) as string;
  return (
    <View>
      <Detail label={label} value={text || '-'} />
      <FieldError text={useError(form, name)} />
    </View>
  );
}

export const FormFields = <Values,>({form, fields}: Bound<Values, {fields: readonly FieldSpec<Values>[]}>) =>
  fields.map(field => <FormField key={field.name} form={form} {...field} />);

/** The form keeps only the chosen row's `value`; `onChoose` gets the whole row. */
export function FormDropdown<Values, Row extends OptionRow>({
  options,
  onChoose,
  ...props
}: Bound<Values, Basics<Values> & {options: readonly Row[]; onChoose?: (row: Row) => void}>) {
  const {onChange, ...field} = useBinding<Values>(props);
  const choose = (row: Row) => {
    onChange(row.value);
    onChoose?.(row);
  };
  return <AppDropdown {...field} options={options} onChoose={choose} />;
}

export function FormDate<Values>({pattern, ...props}: Bound<Values, Basics<Values> & {pattern: DayPattern}>) {
  const field = useBinding<Values>(props);
  return <AppDatePicker {...field} pattern={pattern} />;
}
