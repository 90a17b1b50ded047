// Colours that depend on a figure or on a subscription plan.
import {readFigure} from '@/shared/readFigure';
import {COLORS} from './colors';

type Figure = string | number | null | undefined;

/** `growth` is a display text such as "+12%" or "-3.4%". */
export function growthColor(growth: Figure, background = false): string {
  const text = String(growth);
  if (text.startsWith('-') && text !== '-') return background ? COLORS.color_FFEEEE : COLORS.color_D73737;
  if (text.startsWith('+')) return background ? COLORS.color_EDFBF2 : COLORS.color_10A848;
  return background ? COLORS.color_DADFE7 : COLORS.color_292C31;
}

const units: Record<string, number> = {k: 1e3, l: 1e5, c: 1e7, r: 1e7};

const amount = (figure: Figure) => {
  const text = String(figure);
  return readFigure(text) * (units[text.slice(-1).toLowerCase()] ?? 1);
};

/** Red for less than the figure that it is compared with, green for more, otherwise neutral. */
export function obsColorCode(value: Figure, other: Figure): string {
  if (other !== null && amount(value) < amount(other)) return COLORS.red;
  if (other !== null && amount(value) > amount(other)) return COLORS.green;
  return COLORS.headerBackground;
}

interface Point {
  x: number;
  y: number;
}

export interface Gradient {
  colors: [string, string];
  start: Point;
  end: Point;
}

const gradient = (from: string, to: string, start: [number, number], end: [number, number]): Gradient => ({
  colors: [from, to],
  start: {x: start[0], y: start[1]},
  end: {x: end[0], y: end[1]},
});

const gradients: Record<string, Record<string, Gradient>> = {
  card: {
    gold: gradient('rgba(233, 192, 15, 0.9)', 'rgba(255, 235, 198, 0.9)', [1, 1], [0.5, 0]),
    silver: gradient('rgba(97, 101, 105, 0.5)', 'rgba(208, 213, 217, 0.5)', [0.9, 1], [0.1, 0]),
    platinum: gradient(COLORS.color_353535, COLORS.color_ACACAC, [0.8, 0], [0, 1]),
  },
  text: {
    gold: gradient(COLORS.color_15161A, COLORS.color_916C2C, [1, 1], [0, 0]),
    silver: gradient(COLORS.color_616569, COLORS.color_D0D5D9, [0.5, 0], [0, 1]),
    platinum: gradient(COLORS.color_0B0B0B, COLORS.color_767676, [0.2, 0], [1, 1]),
  },
};

export function getSubscriptionGradient(plan: string | null | undefined, kind = 'card'): Gradient {
  const name = (plan ?? '').toLowerCase();
  const tier = ['gold', 'silver', 'platinum'].find(known => name.includes(known));
  return (tier && gradients[kind]?.[tier]) || gradient(COLORS.white, COLORS.white, [0, 0], [1, 0]);
}
