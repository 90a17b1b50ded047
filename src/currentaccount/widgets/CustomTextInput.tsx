import {Field, type FieldProps} from '@/shared/ui/Field';

interface Props
  extends Pick<
    FieldProps,
    'autoFocus' | 'error' | 'end' | 'keyboardType' | 'autoCapitalize' | 'secureTextEntry' | 'maxLength'
  > {
  label: string;
  text: string;
  onChange: (text: string) => void;
}

/** What is typed here is the holder's alone: the phone neither corrects nor remembers it. */
export const CustomTextInput = ({text, onChange, ...field}: Props) => (
  <Field {...field} value={text} onChangeText={onChange} autoCorrect={false} autoComplete="off" />
);

type Entry = Pick<Props, 'autoFocus' | 'label' | 'text' | 'error' | 'onChange'>;

/** For a passcode or a one-time code. */
export const CodeInput = (field: Entry) => (
  <CustomTextInput {...field} secureTextEntry keyboardType="number-pad" maxLength={4} />
);

export const AmountInput = (field: Entry) => (
  <CustomTextInput {...field} keyboardType="number-pad" maxLength={30} />
);
