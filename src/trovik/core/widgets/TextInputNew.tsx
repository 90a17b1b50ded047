import {Field, type FieldProps} from '@/shared/ui/Field';
import {COLORS} from '../look/colors';

type Passed =
  | 'value'
  | 'onChangeText'
  | 'placeholder'
  | 'keyboardType'
  | 'maxLength'
  | 'error'
  | 'required'
  | 'multiline'
  | 'autoCapitalize';

interface Props extends Pick<FieldProps, Passed> {
  title: string;
  isEditable?: boolean;
  marginBottom?: number;
  /** Renders caret, selection, and the focused field's line and label in red instead of blue. */
  primary?: boolean;
  /** Renders no line under the field at rest. */
  underlineColor?: boolean;
}

export function TextInputNew({
  title,
  isEditable,
  marginBottom = 5,
  primary,
  underlineColor,
  ...field
}: Props) {
  const accent = primary ? COLORS.red : COLORS.blue;
  const line = underlineColor ? COLORS.transparent : COLORS.gray84;
  return (
    <Field
      {...field}
      label={title}
      editable={isEditable}
      noPaste
      caretAtEnd
      look={{line, accent, caret: accent, fill: COLORS.white, size: 18, weight: 'bold'}}
      style={{marginBottom}}
    />
  );
}
