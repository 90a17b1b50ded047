// Applicants whose case is played between the e-KYC and the review.

import {APPLICANTS} from '../numbers';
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
  [APPLICANTS.individual]: {
    about: 'An individual, whose PAN names no father',
    journey: {solePropJourneyEnabled: false, indiShopVeriEnabled: false},
    pan: {fatherName: 'NA'},
    natures: [],
  },
  [APPLICANTS.withGst]: {about: 'A sole proprietor whose GST registration the bank finds'},
  [APPLICANTS.withTwoDocuments]: {about: 'A sole proprietor who names two documents', gstCode: ''},
  [APPLICANTS.withLapsedGst]: {about: 'A GST registration that has lapsed', gstCode: '4083'},
  [APPLICANTS.withSavingsAccount]: {about: 'Holds a savings account', heldAccount: 'SBA'},
  [APPLICANTS.withWallet]: {about: 'Holds a wallet', heldAccount: 'LKY'},
  [APPLICANTS.withSweepAndFastag]: {
    about: 'Holds a savings account with sweep, rewards and a FASTag',
    creation: [
      {
        code: '8177',
        accType: 'SBA',
        eligibilityResponse: {isSbaWithRewardsAssociation: true, isLienAssociated: true},
      },
    ],
  },
  [APPLICANTS.withBalance]: {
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
  [APPLICANTS.withOtherMerchantName]: {
    about: 'A merchant profile under another name',
    isMerchantMismatched: true,
  },
  [APPLICANTS.withSlowBackgroundChecks]: {
    about: 'Background checks that take 10 seconds',
    creation: [checking, {code: '8010'}],
  },
  [APPLICANTS.withEndlessBackgroundChecks]: {about: 'Background checks that never end', creation: [checking]},
  [APPLICANTS.alreadyCustomer]: {
    about: 'Is a customer already',
    creation: [{code: '8033', description: 'NAME_MATCH DEDUPE'}],
  },
  [APPLICANTS.withoutPinCode]: {about: 'An e-KYC without a PIN code', kua: {pinCode: ''}},
  [APPLICANTS.withShopPhotosRefusedOnce]: {about: 'The first shop photos are refused', refusedPhotos: /0$/},
  [APPLICANTS.passingAsIndividual]: {
    about: "The shop photos pass only as an individual's",
    refusedPhotos: /_s\d$/,
  },
  [APPLICANTS.withShopPhotosAlwaysRefused]: {about: 'The shop photos never pass', refusedPhotos: /./},
};
