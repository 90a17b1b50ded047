import type {Figure} from './state/customerProfile';

/** Digits, with at most one decimal point: a number pad lets anything be pasted. */
export const AMOUNT = /^(\d+(\.\d*)?|\.\d+)$/;

/** Two decimals and Indian groups, as in "23,45,678.50"; empty for a figure that is missing or no number. */
export function groupedFigure(figure?: Figure): string {
  const value = Number(figure ?? Number.NaN);
  return Number.isFinite(value) ? value.toFixed(2).replace(/\d(?=(\d\d)*\d{3}\.)/g, '$&,') : '';
}

export function currencyFormat(figure?: Figure): string {
  const grouped = groupedFigure(figure);
  return grouped && `₹ ${grouped}`;
}
