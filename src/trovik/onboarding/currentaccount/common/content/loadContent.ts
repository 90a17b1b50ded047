// Loads the server's consents and error texts for the whole opening.

import type {
  ConsentRecord,
  ContentGroups,
  ErrorContentRecord,
} from '@/trovik/core/state/areas/currentAccount';
import {dispatch} from '@/trovik/core/state/store';
import {apiCall} from '../service/apiCall';
import {FCont} from '../tables/FCont';
import {URL} from '../tables/URL';

const MOST_ATTEMPTS = 3;

interface Content {
  consentGroup?: ContentGroups<ConsentRecord>;
  errorMessageGroup?: ContentGroups<ErrorContentRecord>;
}

async function getContent(path: string, start: string, returned: string): Promise<Content> {
  const {data} = await apiCall<Content>({method: 'GET', path, start, returned});
  return data ?? {};
}

const getConsentPrisVal = () =>
  getContent(
    URL.CONSENT_PRISMIC_VALUE,
    FCont.CA_CONSENT_PRISMIC_VALUE_START,
    FCont.CA_CONSENT_PRISMIC_VALUE_END,
  );

const getErrorPrisVal = () =>
  getContent(URL.ERRORS_PRISMIC_VALUE, FCont.CA_ERROR_PRISMIC_VALUE_START, FCont.CA_ERROR_PRISMIC_VALUE_END);

/** Asks for consents and error texts until both have come, at most three times. Returns whether both are there. */
export async function loadContent(signal: AbortSignal): Promise<boolean> {
  let consents: Content['consentGroup'];
  let errors: Content['errorMessageGroup'];
  for (let attempt = 0; attempt < MOST_ATTEMPTS && !(consents && errors); attempt++) {
    if (!consents) consents = (await getConsentPrisVal()).consentGroup;
    if (!errors && !signal.aborted) errors = (await getErrorPrisVal()).errorMessageGroup;
    if (signal.aborted) return false;
    if (consents) dispatch.caConsentPrismicRecord(consents);
    if (errors) dispatch.caErrorPrismicRecord(errors);
  }
  return !!consents && !!errors;
}
