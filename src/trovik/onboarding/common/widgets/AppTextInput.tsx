import {Field, type FieldProps} from '@/shared/ui/Field';
import {fieldLook} from './theme';

type Passed =
  | 'required'
  | 'error'
  | 'maxLength'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoFocus'
  | 'submit'
  | 'secureTextEntry'
  | 'disabled'
  | 'end';

export interface AppTextInputProps extends Pick<FieldProps, Passed> {
  label: string;
  text: string;
  onChange?: (text: string) => void;
  /** More than one lets the text wrap. It is still sent as one line, so the keyboard's key doesn't break it. */
  lines?: number;
}

/** The text field of the onboarding forms. Nothing can be pasted into it, and no name is "corrected". */
export const AppTextInput = ({text, onChange, lines = 1, ...field}: AppTextInputProps) => (
  <Field
    {...field}
    value={text}
    onChangeText={onChange}
    multiline={lines > 1}
    numberOfLines={lines}
    blurOnSubmit
    autoCorrect={false}
    noPaste
    look={fieldLook}
  />
);
