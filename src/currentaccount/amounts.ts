import {readFigure} from '@/shared/readFigure';
import type {Figure} from './state/customerProfile';

/** Rupees, with at most two decimals. The number pad isn't enough: any text can be pasted. */
export const AMOUNT = /^(\d+(\.\d{0,2})?|\.\d{1,2})$/;

/** Two decimals and Indian groups, as in "23,45,678.50". Empty if the figure is missing or isn't a number. */
export function groupedFigure(figure?: Figure): string {
  const value = readFigure(figure);
  return Number.isFinite(value) ? value.toFixed(2).replace(/\d(?=(\d\d)*\d{3}\.)/g, '$&,') : '';
}

export function currencyFormat(figure?: Figure): string {
  const grouped = groupedFigure(figure);
  return grouped && `₹ ${grouped}`;
}
