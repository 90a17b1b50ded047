import {StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {ProtectedField} from '../../core/widgets/ProtectedField';

interface Props {
  input_title: string;
  placeholder: string;
  value: string;
  onChange: (text: string) => void;
  maxLength: number;
}

/** A field for digits that must be typed. */
export const CheckInField = ({input_title, onChange, ...field}: Props) => (
  <View>
    <Text style={styles.caption}>{input_title}</Text>
    <ProtectedField
      {...field}
      label=""
      accessibilityLabel={input_title}
      keyboardType="number-pad"
      onChangeText={onChange}
      restingLine={COLORS.grey}
      style={styles.field}
    />
  </View>
);

const styles = StyleSheet.create({
  caption: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, color: COLORS.color_696B6F},
  field: {height: 48, paddingHorizontal: 0, fontSize: 18},
});
