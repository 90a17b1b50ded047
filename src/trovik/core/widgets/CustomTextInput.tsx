import {Field, type FieldProps} from '@/shared/ui/Field';
import {COLORS} from '../look/colors';

type Passed =
  | 'onFocus'
  | 'onBlur'
  | 'error'
  | 'disabled'
  | 'secureTextEntry'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'maxLength'
  | 'contextMenuHidden'
  | 'caretHidden'
  | 'end'
  | 'next'
  | 'submit'
  | 'ref'
  | 'style';

interface Props extends Pick<FieldProps, Passed> {
  label: string;
  text: string;
  onChange: (text: string) => void;
  /** Caret and selection in the bank's red instead of blue. */
  primary?: boolean;
  /** Draws no line under the field at rest. */
  underlineColor?: boolean;
}

/** The field for secrets and numbers that must be typed. */
export const CustomTextInput = ({text, onChange, primary, underlineColor, ...field}: Props) => (
  <Field
    {...field}
    value={text}
    onChangeText={onChange}
    noPaste
    caretAtEnd
    look={{
      line: underlineColor ? COLORS.transparent : COLORS.grey,
      accent: COLORS.grey,
      caret: primary ? COLORS.red : COLORS.blue,
    }}
  />
);
