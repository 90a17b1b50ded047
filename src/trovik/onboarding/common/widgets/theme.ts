// The onboarding screens take sizes, gaps and fonts from the kit. Only what differs from it is here.
import type {FieldLook} from '@/shared/ui/skin';

export const Color = {
  COLOR_01A3FF: '#01A3FF',
  COLOR_707070: '#707070',
  COLOR_d6d6d6: '#d6d6d6',
  COLOR_FFFDF8: '#FFFDF8',
  COLOR_008300: '#008300',
} as const;

export const fieldLook = {
  shape: 'underlined',
  line: Color.COLOR_d6d6d6,
  accent: Color.COLOR_707070,
  caret: Color.COLOR_01A3FF,
} satisfies Partial<FieldLook>;

/** For the fields of the opening of a current account and of the lookups by number. */
export const textInputLook = {accent: Color.COLOR_01A3FF, weight: 'medium'} satisfies Partial<FieldLook>;
