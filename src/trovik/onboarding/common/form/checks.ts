// The checks that most fields have.
import {isEmpty} from '@/trovik/core/validators';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';
import type {Check} from './form';

export const filled = <Name extends string>(name: Name, message: string): Check<Record<Name, string>> => [
  name,
  values => isEmpty(values[name]),
  message,
];

/** For a field that is chosen from a list. A saved record may hold the word "Select", which is no choice. */
export const chosen = <Name extends string>(name: Name, message: string): Check<Record<Name, string>> => [
  name,
  values => isEmpty(values[name]) || values[name] === OnboardingConst.SELECT,
  message,
];
