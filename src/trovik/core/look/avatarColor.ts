import {COLORS} from './colors';

const colors = [COLORS.color_FF8FF4, COLORS.color_94C5F2, COLORS.color_A58FFF, COLORS.color_FFDF83];

/** The colour of the circle behind a person's icon, by position in a list. */
export const avatarColor = (position: number) => colors[position % colors.length];
