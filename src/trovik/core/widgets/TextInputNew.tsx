import {type KeyboardTypeOptions, StyleSheet, type TextInputProps, View} from 'react-native';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';
import {ProtectedField} from './ProtectedField';

interface Props {
  title: string;
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  isEditable?: boolean;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  error?: boolean;
  multiline?: boolean;
  autoCapitalize?: TextInputProps['autoCapitalize'];
  marginBottom?: number;
  primary?: boolean;
  /** Draws no line under the field at rest. */
  underlineColor?: boolean;
}

export const TextInputNew = ({
  title,
  isEditable = true,
  marginBottom = 5,
  underlineColor,
  ...rest
}: Props) => (
  <View>
    <ProtectedField
      {...rest}
      label={title}
      editable={isEditable}
      restingLine={underlineColor ? null : '#D6D6D6'}
      textColor={COLORS.black}
      style={[styles.field, {marginBottom}]}
      contentStyle={styles.text}
    />
  </View>
);

const styles = StyleSheet.create({
  field: {fontSize: 18, backgroundColor: COLORS.white},
  text: {fontFamily: FONT_FAMILY.HeroNewBold},
});
