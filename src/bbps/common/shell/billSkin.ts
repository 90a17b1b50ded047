import {scaleSize} from '@/shared/ui/scaling';
import {plainSkin, type Skin} from '@/shared/ui/skin';
import {texts} from '../texts';
import {Colors, Typography} from './tokens';

/** What the skins of both editions start from. */
export const billSkin: Skin = {
  ...plainSkin,
  fonts: {
    regular: Typography.FONT_FAMILY_REGULAR,
    medium: Typography.FONT_FAMILY_SEMI_BOLD,
    semiBold: Typography.FONT_FAMILY_SEMI_BOLD,
    bold: Typography.FONT_FAMILY_BOLD,
  },
  colors: {
    ...plainSkin.colors,
    text: Colors.BLACK,
    muted: Colors.COLOR_696969,
    link: Colors.COLOR_027bfc,
    error: Colors.COLOR_D50000,
    line: Colors.COLOR_E2E2E2,
    dimmer: Colors.MODAL_BG,
  },
  button: {...plainSkin.button, fill: Colors.COLOR_027bfc, radius: scaleSize(4)},
  failureText: texts.defaultError,
};
