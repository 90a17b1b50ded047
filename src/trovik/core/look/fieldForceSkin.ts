import {plainSkin, type Skin} from '@/shared/ui/skin';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {COLORS} from './colors';
import {FONT_FAMILY} from './fonts';

export const fieldForceSkin: Skin = {
  fonts: {
    regular: FONT_FAMILY.HeroNewRegular,
    medium: FONT_FAMILY.HeroNewMedium,
    semiBold: FONT_FAMILY.HeroNewSemiBold,
    bold: FONT_FAMILY.HeroNewBold,
  },
  colors: {...plainSkin.colors, page: COLORS.screenBackground, bars: COLORS.statusBar_Color},
  moods: plainSkin.moods,
  button: {...plainSkin.button, fill: COLORS.blue, radius: 10, size: 20},
  field: {...plainSkin.field, shape: 'underlined', accent: COLORS.blue, caret: COLORS.blue},
  textInput: {look: {accent: COLORS.grey}, mustBeTyped: true},
  failureText: MessageConst.API_TECHNICAL_ERROR,
};
