import {scaleSize} from '@/shared/ui/scaling';
import {plainSkin, type Skin} from '@/shared/ui/skin';
import {Cont} from '../constants/Cont';
import {Color, fontFamily} from './theme';

export const skin: Skin = {
  ...plainSkin,
  fonts: {
    regular: fontFamily.FF_Poppins_Regular,
    medium: fontFamily.FF_Poppins_Medium,
    semiBold: fontFamily.FF_Poppins_Medium,
    bold: fontFamily.FF_Poppins_Bold,
  },
  colors: {
    ...plainSkin.colors,
    text: Color.BLACK,
    muted: Color.dimgrey,
    link: Color.BLUE_BG,
    error: Color.COLOR_CODE_ED1C24,
    success: Color.COLOR_228b22,
    page: Color.LIGHT_GREY,
    line: Color.COLOR_dcdcdc,
    bars: Color.COLOR_131B42,
  },
  button: {
    ...plainSkin.button,
    fill: Color.COLOR_131B42,
    ink: Color.COLOR_FFAB2F,
    radius: scaleSize(20),
    inCapitals: true,
  },
  field: {
    ...plainSkin.field,
    fill: Color.LIGHT_GREY,
    line: Color.COLOR_707070,
    accent: Color.COLOR_01A3FF,
    caret: Color.COLOR_01A3FF,
    weight: 'medium',
  },
  failureText: Cont.Something_went_wrong,
};

/** For balances, profile and statements, which use another font. */
export const cardSkin: Skin = {
  ...skin,
  fonts: {
    regular: fontFamily.FF_MontserratAlternates_Regular,
    medium: fontFamily.FF_MontserratAlternates_Medium,
    semiBold: fontFamily.FF_MontserratAlternates_SemiBold,
    bold: fontFamily.FF_MontserratAlternates_Bold,
  },
};
