import type {ButtonProps} from '@/shared/ui/Button';
import {COLORS} from '../look/colors';

/** How the app's other buttons look, besides the main one. Use them as in `<Button {...buttonStyles.greyButton} />`. */
export const buttonStyles = {
  blackButton: {color: COLORS.black},
  greyButton: {small: true, color: COLORS.buttonBackground, labelStyle: {color: COLORS.grey}},
  blueButton: {small: true},
} satisfies Record<string, Partial<ButtonProps>>;
