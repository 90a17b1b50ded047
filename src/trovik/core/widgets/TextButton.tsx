/*
 * Draws a button as plain coloured text, with a touch area larger than its words.
 */
import {Pressable, type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';

interface Props {
  title: string;
  onPress: () => void;
  /**
   * Applied after the button's own style, so it can override the height, alignment and padding.
   */
  style?: StyleProp<ViewStyle>;
}

/** The lesser choice beside a main button. */
export const TextButton = ({title, onPress, style}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={title}
    onPress={onPress}
    style={[styles.target, style]}
  >
    <Text style={styles.title}>{title}</Text>
  </Pressable>
);

/**
 * The minimum height belongs to the pressable part, so a single line of text still leaves 48 to
 * press.
 */
const styles = StyleSheet.create({
  target: {minHeight: 48, alignSelf: 'center', justifyContent: 'center', paddingHorizontal: 24},
  title: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 16, color: COLORS.color_075EE8},
});
