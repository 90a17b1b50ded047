import {type ComponentProps, useState} from 'react';
import {TextInput} from 'react-native-paper';
import {setCliplBoard} from '../../../shared/ui/setCliplBoard';
import {COLORS} from '../look/colors';

interface Props extends Omit<ComponentProps<typeof TextInput>, 'mode' | 'selection' | 'underlineColor'> {
  label: string;
  value: string;
  /** Caret, selection and the field's active colour in the bank's red instead of blue. */
  primary?: boolean;
  /** The colour of the line under the field at rest; null draws none. */
  restingLine: string | null;
}

/**
 * The field for secrets and numbers that must be typed: nothing copied elsewhere can be pasted into it, and the
 * caret stands behind the last character.
 */
export function ProtectedField({value, primary = false, restingLine, style, ...rest}: Props) {
  const accent = primary ? COLORS.red : COLORS.blue;
  const end = value.length;
  // Set anew to bring back a caret that was put elsewhere.
  const [selection, setSelection] = useState({start: end, end});
  if (selection.end !== end) setSelection({start: end, end});
  return (
    <TextInput
      accessibilityLabel={rest.label}
      cursorColor={accent}
      selectionColor={accent}
      activeUnderlineColor={accent}
      {...rest}
      mode="flat"
      style={[{backgroundColor: COLORS.white}, style]}
      value={value}
      selection={selection}
      underlineColor={restingLine ?? COLORS.transparent}
      onPressIn={setCliplBoard}
      onSelectionChange={({nativeEvent}) => {
        void setCliplBoard();
        if (nativeEvent.selection.start !== end) setSelection({start: end, end});
      }}
    />
  );
}
