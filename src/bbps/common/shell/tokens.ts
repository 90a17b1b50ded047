// The colours, fonts and lengths of bill payment. Both editions have the same values.
import {scaleSize} from '@/shared/ui/scaling';

export const Colors = {
  BLACK: '#000000',
  WHITE: '#FFFFFF',
  MODAL_BG: '#000000CC',
  COLOR_027bfc: '#027bfc',
  COLOR_393939: '#393939',
  COLOR_424242: '#424242',
  COLOR_696969: '#696969',
  COLOR_777: '#777',
  COLOR_9F9F9F: '#9F9F9F',
  COLOR_D50000: '#D50000',
  COLOR_E2E2E2: '#E2E2E2',
  COLOR_0377CC: '#0377CC',
  COLOR_4887d1: '#4887d1',
  COLOR_588F64: '#588F64',
  COLOR_62C744: '#62C744',
  COLOR_c5c5c8: '#c5c5c8',
  COLOR_E40000: '#E40000',
  COLOR_ededed: '#ededed',
  COLOR_FF0000: '#FF0000',
  COLOR_FFBB00: '#FFBB00',
  VANTOR_RED: '#CC0B0B',
};

/** The font files are in the host app. Font sizes are plain numbers, never scaled: the system enlarges them. */
export const Typography = {
  FONT_FAMILY_REGULAR: 'Nunito-Regular',
  FONT_FAMILY_SEMI_BOLD: 'Nunito-SemiBold',
  FONT_FAMILY_BOLD: 'Nunito-Bold',
  FONT_FAMILY_ITALIC: 'Nunito-Italic',
  // Only the merchant's app brings these two.
  FONT_FAMILY_MONTSERRAT_REGULAR: 'montserrat_alternates_regular',
  FONT_FAMILY_MONTSERRAT_BOLD: 'montserrat_alternates_bold',
};

const scaled = <Prefix extends string, const Size extends number>(prefix: Prefix, sizes: Size[]) =>
  Object.fromEntries(sizes.map(size => [prefix + size, scaleSize(size)])) as Record<
    `${Prefix}${Size}`,
    number
  >;

/** Each value is the number in its name, scaled to the screen. Gaps and margins come from the kit. */
export const Spacing = {...scaled('MARGIN_', [15]), ...scaled('PADDING_', [20])};
