import {StyleSheet} from 'react-native';
import {scaled} from '../../../shared/ui/scaling';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';

/** What the cards of a retailer's profile have in common. */
export const profileStyles = StyleSheet.create({
  card: {
    padding: scaled(12),
    borderRadius: scaled(10),
    backgroundColor: COLORS.white,
    boxShadow: '0 1px 4px #0000001F',
  },
  text: {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: scaled(13), color: COLORS.color_292C31},
  strong: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: scaled(14), color: COLORS.color_292C31},
});
