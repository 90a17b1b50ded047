import type {Rule} from '../hooks/useEntries';

export const FOUR_DIGITS = /^\d{4}$/;

/**
 * The passcode entry and the reset have the same rules, with different messages. A new rule here would also lock out
 * holders whose passcode is older than the rule: put it into the reset alone.
 */
export const passcodeRules = (texts: {
  MpinDigitsLessThanFour: string;
  MpinDigitsDuplicates: string;
}): Rule[] => [
  [FOUR_DIGITS, texts.MpinDigitsLessThanFour],
  [passcode => new Set(passcode).size > 1, texts.MpinDigitsDuplicates],
];
