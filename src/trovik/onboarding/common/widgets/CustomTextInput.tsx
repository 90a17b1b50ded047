import {Field, type FieldProps} from '@/shared/ui/Field';
import type {FieldLook} from '@/shared/ui/skin';

type Passed =
  | 'placeholder'
  | 'required'
  | 'error'
  | 'maxLength'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'secureTextEntry'
  | 'contextMenuHidden'
  | 'caretHidden'
  | 'disabled'
  | 'end'
  | 'inputStyle'
  | 'onBlur';

export interface CustomTextInputProps extends Pick<FieldProps, Passed> {
  label: string;
  text: string;
  onChange?: (text: string) => void;
}

export const textInputLook = {size: 16, weight: 'medium'} satisfies Partial<FieldLook>;

/** The text field of the current-account opening and the status lookups. Typing appends; nothing can be pasted. */
export const CustomTextInput = ({text, onChange, ...field}: CustomTextInputProps) => (
  <Field
    {...field}
    value={text}
    onChangeText={onChange}
    autoCorrect={false}
    noPaste
    caretAtEnd
    look={textInputLook}
  />
);
