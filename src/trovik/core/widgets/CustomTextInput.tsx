import type {KeyboardTypeOptions, StyleProp, TextInputProps, TextStyle} from 'react-native';
import {setCliplBoard} from '../../../shared/ui/setCliplBoard';
import {COLORS} from '../look/colors';
import {ProtectedField} from './ProtectedField';

interface Props {
  label: string;
  text: string;
  onChange: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  disabled?: boolean;
  secureTextEntry?: boolean;
  keyboardType?: KeyboardTypeOptions;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  autoCorrect?: boolean;
  maxLength?: number;
  /** Hides the copy and paste menu. */
  contextMenuHidden?: boolean;
  caretHidden?: boolean;
  primary?: boolean;
  /** Draws no line under the field at rest. */
  underlineColor?: boolean;
  style?: StyleProp<TextStyle>;
}

export const CustomTextInput = ({text, onChange, onFocus, underlineColor, ...rest}: Props) => (
  <ProtectedField
    {...rest}
    value={text}
    onChangeText={onChange}
    onFocus={() => {
      void setCliplBoard();
      onFocus?.();
    }}
    activeUnderlineColor={COLORS.grey}
    restingLine={underlineColor ? null : COLORS.grey}
  />
);
