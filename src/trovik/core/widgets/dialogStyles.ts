// The look of the confirmation dialogs with two buttons.
import {StyleSheet} from 'react-native';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';

/**
 * `as const` keeps values such as 'center' as literal types, which the style types demand after
 * spreading.
 */
const text = {
  fontFamily: FONT_FAMILY.HeroNewRegular,
  fontSize: 14,
  lineHeight: 20,
  textAlign: 'center',
} as const;
/**
 * Two buttons take 76% of their row, and `space-evenly` splits the other 24% into three gaps of
 * 8%.
 */
const button = {
  width: '38%',
  minHeight: 50,
  borderRadius: 8,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/**
 * `texts` grows into the spare height of `box`, which keeps short texts centred and the buttons at
 * the bottom.
 */
export const dialogStyles = StyleSheet.create({
  box: {minHeight: 200, marginHorizontal: 16, padding: 16, borderRadius: 10, backgroundColor: COLORS.white},
  texts: {flexGrow: 1, justifyContent: 'center', gap: 8},
  line: {...text, color: COLORS.black},
  greenLine: {...text, color: COLORS.green},
  buttons: {flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 16},
  outlinedButton: {...button, borderWidth: 1, borderColor: COLORS.blue},
  filledButton: {...button, backgroundColor: COLORS.blue},
  outlinedLabel: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 16, color: COLORS.blue},
  filledLabel: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 16, color: COLORS.white},
});
