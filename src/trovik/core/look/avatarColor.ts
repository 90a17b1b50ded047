import {COLORS} from './colors';

const colors = [COLORS.color_FF8FF4, COLORS.color_94C5F2, COLORS.color_A58FFF, COLORS.color_FFDF83];

/** The circle behind a person's icon, by their place in a list. */
export const avatarColor = (position: number) => colors[position % colors.length];
