import {useAppState} from '@/trovik/core/state/store';
import type {Answers} from './answers';

const rows = {
  profile: ['caBasicCheckConsent', 'caBasicRadioConsent'],
  address: ['caCorrAddCheckConsent', 'caCorrAddressRadioConsent'],
  business: ['caBusinessCheckConsent', 'caBusinessRadioConsent'],
} as const;

/** The answers that a step has saved, or a later edit of it. */
export function useSavedAnswers(step: keyof typeof rows): Answers {
  const [checked, radioSelect] = rows[step];
  return {checked: useAppState(checked), radioSelect: useAppState(radioSelect)};
}
