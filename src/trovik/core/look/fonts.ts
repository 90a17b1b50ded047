import {settings} from '@/settings';

/** The font files are in the host app. */
export const FONT_FAMILY = {
  TitilliumWebLight: 'TitilliumWeb-Light',
  TitilliumWebRegular: 'TitilliumWeb-Regular',
  TitilliumWebSemiBold: 'TitilliumWeb-SemiBold',
  TitilliumWebBold: 'TitilliumWeb-Bold',
  HeroNewLight: 'HeroNew-Light',
  HeroNewRegular: 'HeroNew-Regular',
  HeroNewMedium: 'HeroNew-Medium',
  HeroNewSemiBold: 'HeroNew-SemiBold',
  HeroNewBold: 'HeroNew-Bold',
  HouseRegular: settings.fonts.regular,
  HouseSignature: settings.fonts.signature,
};
