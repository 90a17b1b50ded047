import {Field, type FieldProps} from './Field';
import {useSkin} from './skin';

export interface CustomTextInputProps extends Omit<FieldProps, 'value' | 'onChange' | 'onChangeText'> {
  label: string;
  text: string;
  onChange?: (text: string) => void;
  /** Renders caret and selection in red. */
  primary?: boolean;
  /** Renders no line under the field at rest. */
  underlineColor?: boolean;
}

/** The text field for personal data: the phone neither corrects nor remembers what is typed. */
export function CustomTextInput({
  text,
  onChange,
  look,
  primary,
  underlineColor,
  ...field
}: CustomTextInputProps) {
  const {textInput, colors} = useSkin();
  return (
    <Field
      autoCorrect={false}
      autoComplete="off"
      noPaste={textInput.mustBeTyped}
      caretAtEnd={textInput.mustBeTyped}
      {...field}
      value={text}
      onChangeText={onChange}
      look={{
        ...textInput.look,
        ...look,
        ...(primary && {caret: colors.error}),
        ...(underlineColor && {line: 'transparent'}),
      }}
    />
  );
}
