// Consents, error messages and features, as the service sends them.

import {detailContents} from './detailContents';
import {lastStepContents} from './lastStepContents';
import {startContents} from './startContents';

const all = [startContents, detailContents, lastStepContents];

/**
 * Groups are merged by key as wholes: if two files used the same group key, the later one in `all`
 * would replace the earlier, not add to it.
 */
export const consentGroup = Object.fromEntries(all.flatMap(({consents}) => Object.entries(consents)));

/**
 * Turns each map of errors into a list: `{noIndividualJourney: text}` becomes `[{errorId:
 * 'noIndividualJourney', errorMessage: text}]`. The order of the texts is kept.
 */
export const errorMessageGroup = Object.fromEntries(
  all
    .flatMap(({errors}) => Object.entries(errors))
    .map(([key, texts]) => [
      key,
      Object.entries(texts).map(([errorId, errorMessage]) => ({errorId, errorMessage})),
    ]),
);

/**
 * Wraps plain texts. An entry that also needs an `infoText`, like the business documents, has to
 * be written out.
 */
const lines = (...texts: string[]) => texts.map(featureText => ({featureText}));

export const featurePageGroup = {
  'ca_features.headline': lines('A current account for every shop', 'Opened in 30 minutes, without paper'),
  'ca_features.benefits': lines(
    'No minimum balance',
    'Payments by QR code are settled on the same day',
    'Interest on what is swept into a deposit',
  ),
  'ca_features.mandatory_documents': lines('PAN Card', 'Aadhaar Number'),
  'ca_features.business_documents': [
    {
      featureText: 'Two proofs of business, for a sole proprietor',
      infoText:
        'Any two of: GST registration, UDYAM registration, shop and establishment certificate, import-export code.',
    },
  ],
};
