import {Field, type FieldProps} from '@/shared/ui/Field';

interface Props extends Pick<FieldProps, 'submit'> {
  input_title: string;
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
  maxLength: number;
  error?: string;
}

/** A field for digits that doesn't allow pasting. */
export const CheckInField = ({input_title, onChange, ...field}: Props) => (
  <Field
    {...field}
    label={input_title}
    onChangeText={onChange}
    keyboardType="number-pad"
    noPaste
    caretAtEnd
    look={{size: 18}}
  />
);
