// A step's answers to the server's consents: whether they are enough, and how they are saved.
import type {ConsentAnswers, ConsentRecord} from '@/trovik/core/state/areas/currentAccount';
import {Cont} from '../tables/Cont';

export interface Answers {
  checked: ConsentAnswers;
  radioSelect: ConsentAnswers;
}

export const noAnswers: Answers = {checked: {}, radioSelect: {}};

export interface ConsentEntry {
  mobileNumber: string;
  consentType: string;
  consent: boolean;
  consentMode: string;
}

export const hasConsents = (list: readonly ConsentRecord[]) => list.some(record => 'consentId' in record);

/** The message while a mandatory consent is missing. A question may be answered with "No" as well as with "Yes". */
export function validateConsentData(
  list: readonly ConsentRecord[],
  {checked, radioSelect}: Answers,
): string | undefined {
  const missing = list.filter(
    ({consentId, isMandatory}) =>
      isMandatory === Cont.YES && !(consentId in radioSelect) && !checked[consentId],
  );
  if (!hasConsents(list) || missing.length === 0) return undefined;
  const isOnlyOne = missing.every(({consentId}) => consentId === missing[0].consentId);
  return (isOnlyOne && missing[0].consentError) || Cont.CONSENT_ERR_MSG;
}

/** Returns every answer, also to a consent that is no longer listed, and then the untouched tick boxes as refused. */
export function consentPayload(
  list: readonly ConsentRecord[],
  {checked, radioSelect}: Answers,
  mobileNumber: string,
): ConsentEntry[] {
  const boxes = list.filter(record => record.buttonType === Cont.Checkbox).map(record => record.consentId);
  const untouched = Object.keys(checked).length < boxes.length ? boxes.filter(id => !(id in checked)) : [];
  const entries = (answers: [string, boolean][], consentMode: string) =>
    answers.map(([consentType, consent]) => ({mobileNumber, consentType, consent, consentMode}));
  return [
    ...entries(Object.entries(checked), Cont.CHECKBOX),
    ...entries(Object.entries(radioSelect), Cont.RADIO_BUTTON),
    ...entries(
      untouched.map(id => [id, false]),
      Cont.CHECKBOX,
    ),
  ];
}
