import {asText} from '@/shared/asSent';
import {readFigure} from '@/shared/readFigure';
import {type FieldDescriptor, type FieldValidations, wholeOf} from './FieldDescriptor';
import {enteredValue} from './fieldText';

function failsPattern(text: string, pattern: string): boolean {
  try {
    return !new RegExp(pattern).test(text);
  } catch {
    // A pattern that doesn't compile is ignored.
    return false;
  }
}

/** In the order in which they are checked. `maxLength` is missing, as the field itself limits the typing. */
const violations: [keyof FieldValidations, (text: string, rule: string) => boolean][] = [
  ['minLength', (text, least) => text.length < Number(least)],
  ['fixedLength', (text, length) => text.length !== Number(length)],
  ['regex', failsPattern],
  ['minValue', (text, least) => wholeOf(text) < Math.trunc(readFigure(least))],
  ['maxvalue', (text, most) => wholeOf(text) > Math.trunc(readFigure(most))],
];

/** Returns nothing for a rule without a value. The text "0" is a value, the number 0 isn't. */
export function ruleOf({validations}: FieldDescriptor, name: keyof FieldValidations) {
  const rule = validations?.[name];
  return rule?.value ? {value: String(rule.value), errorMessage: asText(rule.errorMessage)} : undefined;
}

/** Returns nothing if the text is valid, otherwise the bank's message, which may be empty. */
export function validateFieldData(field: FieldDescriptor): string | undefined {
  const text = String(enteredValue(field) ?? '');
  if (text === '') return ruleOf(field, 'minLength')?.errorMessage ?? '';
  for (const [name, isViolated] of violations) {
    const rule = ruleOf(field, name);
    if (rule && isViolated(text, rule.value)) return rule.errorMessage;
  }
  return undefined;
}
