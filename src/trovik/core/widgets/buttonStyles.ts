import {StyleSheet} from 'react-native';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';

const box = {borderRadius: 8, alignItems: 'center', justifyContent: 'center'} as const;
const main = {...box, minHeight: 50, marginVertical: 8, paddingHorizontal: 16, paddingVertical: 8} as const;
const small = {...box, minHeight: 44, paddingHorizontal: 12} as const;

export const buttonStyles = StyleSheet.create({
  verifyButton: {...main, backgroundColor: COLORS.blue},
  verifyButton_disabled: {...main, backgroundColor: COLORS.disabled_color},
  greyButton: {...small, backgroundColor: COLORS.buttonBackground},
  blueButton: {...small, backgroundColor: COLORS.blue},
  appBlueButton: {...small, minWidth: '40%', backgroundColor: COLORS.blue},
});

export const buttonLabelStyles = StyleSheet.create({
  verifyButton: {fontFamily: FONT_FAMILY.HeroNewBold, fontSize: 20, color: COLORS.white, textAlign: 'center'},
  verifyButton_disabled: {
    fontFamily: FONT_FAMILY.HeroNewBold,
    fontSize: 20,
    color: COLORS.disabletextcolor,
    textAlign: 'center',
  },
  greyButton: {fontSize: 14, color: COLORS.grey, textAlign: 'center'},
  blueButton: {fontSize: 14, color: COLORS.white, textAlign: 'center'},
  appBlueButton: {fontSize: 14, color: COLORS.white, textAlign: 'center'},
});
