// The parts of the server's content for the opening of a current account.
import type {ConsentRecord} from '@/trovik/core/state/areas/currentAccount';

export interface Contents {
  /** By group key. */
  consents: Record<string, ConsentRecord[]>;
  /** By group key, then by error id. */
  errors: Record<string, Record<string, string>>;
}

const consent =
  (buttonType: string) =>
  (consentId: string, consentText: string, consentError?: string): ConsentRecord => ({
    consentId,
    consentText,
    buttonType,
    isMandatory: consentError === undefined ? 'NO' : 'YES',
    consentError,
  });

/** A consent with an error text is mandatory. */
export const tickBox = consent('Checkbox');
export const question = consent('Radio');

/** The same message under two ids: each step looks up one of them, or both. */
export const generalFailures = {
  SomethingWentWrong: 'Something went wrong. Please try again.',
  SOMETHING_WENT_WRONG: 'We could not process your request. Please try again.',
};
