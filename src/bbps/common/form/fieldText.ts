// The text in a field: at first, while the user types, and when it is checked or sent.
import {readFigure} from '@/shared/readFigure';
import {type FieldDescriptor, FieldType, isAmount, isShown, isTextField, textOf} from './FieldDescriptor';
import type {FormRules} from './FormRules';

export const beforeDot = (text: string) => text.split('.')[0];

const isPlainNumber = (text: string) => /^-?\d+\.\d*$/.test(text);

export function withPreset(field: FieldDescriptor, rules: FormRules): FieldDescriptor {
  if (!isTextField(field) || !isShown(field) || field.isTyped) return field;
  const preset = textOf(field);
  if (!isAmount(field)) return {...field, value: isPlainNumber(preset) ? beforeDot(preset) : preset};
  const amount = readFigure(preset);
  // A credit, such as "-50", is no amount to pay.
  return {...field, value: amount >= 0 ? rules.wholeAmount(String(amount)) : ''};
}

/** An amount keeps a typed "." in view. Without it, the paise typed next would count as rupees. */
export function typedText(field: FieldDescriptor, text: string): string {
  if (isAmount(field)) return beforeDot(text).replace(/\D/g, '') + (text.includes('.') ? '.' : '');
  return field.type === FieldType.numeric ? text.replace(/[^\d+]/g, '') : text;
}

/**
 * The value that is checked and sent, without the blank that keyboards add behind a suggested word. One in front stays:
 * if Android has cut a pasted number for it, the rest may be another customer's.
 */
export function enteredValue(field: FieldDescriptor) {
  if (!field.isTyped || !isTextField(field)) return field.value;
  return isAmount(field) ? beforeDot(textOf(field)) : textOf(field).trimEnd();
}
