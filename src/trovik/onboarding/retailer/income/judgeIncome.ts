// Decides what "Proceed" does on the income step: save documents, or say what is missing.
import {checkValidGST, panCardValidation} from '@/trovik/core/validators';
import {EventConst as event} from '@/trovik/texts/EventConst';
import {OnboardingConst as text} from '@/trovik/texts/OnboardingConst';
import {type Income, isLow} from './incomeForm';

export type DocType = 'PAN' | 'GSTN' | 'FORM-60' | 'PAN-ACK';

interface Verdict {
  events?: string[];
  /** The field that has the error, and the message under it, if there is one. */
  mark?: [field: keyof Income, message?: string];
  popup?: string;
  /** The documents to save, in this order. Missing if the step can't continue. */
  documents?: DocType[];
}

function withDocuments(income: Income, first: 'PAN' | 'FORM-60', events: string[]): Verdict {
  const {pan, gstin, isForm60, hasAppliedPan} = income;
  if (gstin && !pan) return {events, popup: text.PAN_REQUIRED_TO_SAVE_GST};
  if (gstin && !checkValidGST(pan, gstin)) return {events, popup: text.ENTER_VALID_GST_LABLE};
  const documents: DocType[] = first === 'PAN' ? ['PAN'] : [];
  if (gstin) documents.push('GSTN');
  if (isForm60) documents.push('FORM-60');
  if (isForm60 && hasAppliedPan) documents.push('PAN-ACK');
  return {events, documents};
}

function checkValidationForPAN(income: Income, events: string[]): Verdict {
  const {panName, pan, dateOfBirth} = income;
  if (panName.length < 3) return {events, mark: ['panName']};
  if (!pan.trim()) return {events, mark: ['pan']};
  if (!panCardValidation(pan)) return {events, mark: ['pan'], popup: text.ENTER_VALID_PAN_CARD_LABLE};
  if (!dateOfBirth) return {events, mark: ['dateOfBirth']};
  return withDocuments(income, 'PAN', [...events, event.RKYC_RET_DETAILS_ENTER_PAN]);
}

function judgeWithPan(income: Income, panMandatory: boolean): Verdict {
  const {pan, isForm60} = income;
  if (!isLow(income)) return checkValidationForPAN(income, []);
  if (panMandatory || (pan && isForm60))
    return checkValidationForPAN(income, [event.RKYC_RET_DETAILS_ENTER_PAN]);
  if (isForm60) return withDocuments(income, 'FORM-60', [event.RKYC_RET_DETAILS_CONSENT_FORM60]);
  return {popup: text.FORM_60_CONSENT_MANDATORY};
}

function judgeWithoutPan(income: Income): Verdict {
  const {hasAppliedPan, ackNumber, ackDate, isForm60} = income;
  // With a high income Form 60 isn't enough.
  if (!isLow(income)) return {popup: text.INCOME_GREATER_MSG};
  if (hasAppliedPan) {
    if (!ackNumber) return {mark: ['ackNumber']};
    if (!ackDate) return {mark: ['ackDate', text.ENTER_VALID_PAN_ACK_DATE_LABLE]};
    if (!isForm60) return {popup: text.FORM_60_CONSENT_MANDATORY};
  }
  const events = hasAppliedPan
    ? [event.RKYC_RET_DETAILS_ENTER_PAN_ACKNO, event.RKYC_RET_DETAILS_ENTER_PAN_ACKDATE]
    : [];
  return isForm60 ? withDocuments(income, 'FORM-60', events) : {popup: 'Please give your consent to proceed'};
}

export function judgeIncome(income: Income, panMandatory: boolean): Verdict {
  if (!income.agricultural || !income.other) return {popup: text.CHOOSE_VALID_INCOME};
  return income.hasPan ? judgeWithPan(income, panMandatory) : judgeWithoutPan(income);
}
