// The look of the popups.
import {StyleSheet} from 'react-native';
import {COLORS} from '../look/colors';
import {FONT_FAMILY} from '../look/fonts';

const circle = {alignItems: 'center', justifyContent: 'center', alignSelf: 'center'} as const;
const box = {
  flexShrink: 1,
  marginHorizontal: 16,
  padding: 16,
  borderWidth: 1,
  borderRadius: 10,
  borderColor: COLORS.color_D3D3D3,
  backgroundColor: COLORS.white,
} as const;

export const popupStyles = StyleSheet.create({
  box: {...box, minHeight: 150, maxHeight: 350},
  tallBox: {...box, minHeight: 200, maxHeight: '92%'},
  /** The content of the part between picture and buttons, which scrolls: no text may push a button out of the box. */
  texts: {flexGrow: 1, justifyContent: 'center', paddingVertical: 8},
  title: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 20, textAlign: 'center', marginBottom: 8},
  body: {fontSize: 15, lineHeight: 22, textAlign: 'center', color: COLORS.black},
  outerCircle: {...circle, width: 40, height: 40, borderRadius: 20, backgroundColor: COLORS.white},
  innerCircle: {...circle, width: 35, height: 35, borderRadius: 18},
  errorRing: {borderWidth: 2, borderColor: '#FF0013'},
  errorX: {fontSize: 24, lineHeight: 28, color: '#FF0013'},
});
