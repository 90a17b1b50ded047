// Applicants whose case is played between the e-KYC and the review.
import type {Applicant} from './applicant';

interface DetailApplicant extends Applicant {
  isMerchantMismatched?: boolean;
  /** The replies to the requests that create the customer. The last is repeated. With a description it is a refusal. */
  creation?: {code: string; description?: string; [field: string]: unknown}[];
  /** The bank's code for the GST registration, or "" if it finds none. */
  gstCode?: string;
  /** The transaction ids whose shop photos are refused. */
  refusedPhotos?: RegExp;
  /** The natures of business that the photos show. */
  natures?: string[];
}

const checking = {code: '8089', description: 'Background checks are running.'};

export const detailApplicants: Record<string, DetailApplicant | undefined> = {
  9000000501: {
    about: 'An individual, whose PAN names no father',
    journey: {solePropJourneyEnabled: false, indiShopVeriEnabled: false},
    pan: {fatherName: 'NA'},
    natures: [],
  },
  9000000502: {about: 'A sole proprietor whose GST registration the bank finds'},
  9000000503: {about: 'A sole proprietor who names two documents', gstCode: ''},
  9000000504: {about: 'A GST registration that has lapsed', gstCode: '4083'},
  9000000505: {about: 'Holds a savings account', heldAccount: 'SBA'},
  9000000506: {about: 'Holds a wallet', heldAccount: 'LKY'},
  9000000507: {
    about: 'Holds a savings account with sweep, rewards and a FASTag',
    creation: [
      {
        code: '8177',
        accType: 'SBA',
        eligibilityResponse: {isSbaWithRewardsAssociation: true, isLienAssociated: true},
      },
    ],
  },
  9000000508: {
    about: 'Holds a savings account with a balance',
    creation: [
      {
        code: '8024',
        description: 'The account has a balance.',
        accType: 'SBA',
        existingAccMobNumber: '9811122233',
      },
    ],
  },
  9000000509: {about: 'A merchant profile under another name', isMerchantMismatched: true},
  9000000510: {about: 'Background checks that take 10 seconds', creation: [checking, {code: '8010'}]},
  9000000511: {about: 'Background checks that never end', creation: [checking]},
  9000000512: {about: 'Is a customer already', creation: [{code: '8033', description: 'NAME_MATCH DEDUPE'}]},
  9000000513: {about: 'An e-KYC without a PIN code', kua: {pinCode: ''}},
  9000000514: {about: 'The first shop photos are refused', refusedPhotos: /0$/},
  9000000515: {about: "The shop photos pass only as an individual's", refusedPhotos: /_s\d$/},
  9000000516: {about: 'The shop photos never pass', refusedPhotos: /./},
};
