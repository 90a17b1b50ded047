import {readFigure} from '@/shared/readFigure';
import {type FieldDescriptor, type FieldValidations, wholeOf} from './FieldDescriptor';
import {enteredValue} from './fieldText';

function lacksPattern(text: string, pattern: string): boolean {
  try {
    return !new RegExp(pattern).test(text);
  } catch {
    // A pattern that doesn't compile is no rule.
    return false;
  }
}

/** In the order in which they are tried. `maxLength` is none of them: it stops the typing. */
const breaches: [keyof FieldValidations, (text: string, rule: string) => boolean][] = [
  ['minLength', (text, least) => text.length < Number(least)],
  ['fixedLength', (text, length) => text.length !== Number(length)],
  ['regex', lacksPattern],
  ['minValue', (text, least) => wholeOf(text) < Math.trunc(readFigure(least))],
  ['maxvalue', (text, most) => wholeOf(text) > Math.trunc(readFigure(most))],
];

/** A rule needs a value: the text "0" is one, the number 0 isn't. */
export function ruleOf({validations}: FieldDescriptor, name: keyof FieldValidations) {
  const rule = validations?.[name];
  return rule?.value ? {value: String(rule.value), errorMessage: rule.errorMessage ?? ''} : undefined;
}

/** Nothing for a text that passes; else the bank's message, which may be empty. */
export function validateFieldData(field: FieldDescriptor): string | undefined {
  const text = String(enteredValue(field) ?? '');
  if (text === '') return ruleOf(field, 'minLength')?.errorMessage ?? '';
  for (const [name, isBreached] of breaches) {
    const rule = ruleOf(field, name);
    if (rule && isBreached(text, rule.value)) return rule.errorMessage;
  }
  return undefined;
}
