import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';

interface Props {
  label: string;
  value?: string;
  style?: StyleProp<ViewStyle>;
}

/** One detail of a record: what it is, and below that its value. */
export const Detail = ({label, value, style}: Props) => (
  <View style={[styles.detail, style]}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  detail: {gap: 2},
  label: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12, color: COLORS.color_696B6F},
  value: {
    fontFamily: FONT_FAMILY.HeroNewMedium,
    fontSize: 14,
    lineHeight: 20,
    color: COLORS.color_292C31,
  },
});
