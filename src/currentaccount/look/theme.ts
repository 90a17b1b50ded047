// The colours and font files of self-service.

export const Color = {
  WHITE: '#FFFFFF',
  BLACK: '#000000',
  VANTOR_RED: '#CC0B0B',
  LIGHT_GREY: '#f5f5f5',
  SLIGHT_GREY: '#808080',
  dimgrey: '#696969',
  BLUE_BG: '#027bfc',
  COLOR_darkBlue: '#00008b',
  COLOR_CODE_ED1C24: '#ED1C24',
  COLOR_01A3FF: '#01A3FF',
  COLOR_131B42: '#131B42',
  COLOR_15156A: '#15156A',
  COLOR_228b22: '#228b22',
  COLOR_5AC578: '#5AC578',
  COLOR_707070: '#707070',
  COLOR_D50000: '#D50000',
  COLOR_dcdcdc: '#dcdcdc',
  COLOR_FB8416: '#FB8416',
  COLOR_FFAB2F: '#FFAB2F',
} as const;

/** The host app brings these files. */
export const fontFamily = {
  FF_Poppins_Regular: 'Poppins-Regular',
  FF_Poppins_Medium: 'Poppins-Medium',
  FF_Poppins_Bold: 'Poppins-Bold',
  FF_MontserratAlternates_Regular: 'MontserratAlternates-Regular',
  FF_MontserratAlternates_Medium: 'MontserratAlternates-Medium',
  FF_MontserratAlternates_SemiBold: 'MontserratAlternates-SemiBold',
  FF_MontserratAlternates_Bold: 'MontserratAlternates-Bold',
} as const;
