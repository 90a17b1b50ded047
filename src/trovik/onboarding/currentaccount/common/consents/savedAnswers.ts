import {dispatch, useAppState} from '@/trovik/core/state/store';
import type {Answers} from './answers';

const rows = {
  profile: ['caBasicCheckConsent', 'caBasicRadioConsent'],
  address: ['caCorrAddCheckConsent', 'caCorrAddressRadioConsent'],
  business: ['caBusinessCheckConsent', 'caBusinessRadioConsent'],
} as const;

type Step = keyof typeof rows;

/** The answers that a step has saved, or a later edit of it. */
export function useSavedAnswers(step: Step): Answers {
  const [checked, radioSelect] = rows[step];
  return {checked: useAppState(checked), radioSelect: useAppState(radioSelect)};
}

export function keepAnswers(step: Step, {checked, radioSelect}: Answers): void {
  const [checkedRow, radioRow] = rows[step];
  dispatch[checkedRow](checked);
  dispatch[radioRow](radioSelect);
}
