// Applicants whose case is played in the review or a later step.

import {APPLICANTS} from '../numbers';
import {ok, type Reply, refuse} from '../reply';
import type {Applicant} from './applicant';

/** How the fee is paid. If an applicant has none of these, the tester decides when it is paid. */
type Payer = 'prompt' | 'late' | 'refused' | 'turnover' | 'secondTry' | 'sessionEnds' | 'noQrCode';

/**
 * Each field here is optional, so an applicant who needs nothing special is just a row with its
 * about text.
 */
interface LastStepApplicant extends Applicant {
  /**
   * The reply of the credit check for this applicant. Two rows refuse with different codes; the
   * third answers ok without data and tells the outcome by its code alone.
   */
  credit?: Reply;
  payer?: Payer;
  /**
   * Only endsIn sets this, together with the state it reports.
   */
  getsNoAccount?: boolean;
}

/**
 * The position of a row decides its mobile numbers, because withFee adds the index to a first
 * number. Add new rows at the end, or the existing cases move to other numbers.
 */
const payers: [Payer | undefined, string][] = [
  [undefined, 'paid when you say so, or never; there are three QR codes'],
  ['prompt', 'paid at once'],
  ['late', 'paid after the countdown'],
  ['refused', 'the payment is refused'],
  ['turnover', 'refused for the turnover'],
  ['secondTry', 'paid at the second try'],
  ['sessionEnds', 'paid just before the session ends; start the application again'],
  ['noQrCode', 'there is no QR code'],
];

/**
 * Makes one applicant for each row of payers. With 9000000680 and false, the row 'prompt' at index
 * 1 becomes 9000000681, "A fee after the opening: paid at once". The two calls below start ten
 * numbers apart, so an eleventh row of the first would be overwritten by the first row of the
 * second.
 */
const withFee = (firstNumber: number, chargeBeforeAccCreation: boolean) =>
  payers.map(([payer, how], index): [number, LastStepApplicant] => [
    firstNumber + index,
    {
      about: `A fee ${chargeBeforeAccCreation ? 'before the final authentication' : 'after the opening'}: ${how}`,
      journey: {onbFeeCollectionRequired: true, chargeBeforeAccCreation},
      payer,
    },
  ]);

/**
 * Spread this last into a row. It sets getsNoAccount and replaces any state given before it.
 */
const endsIn = (appState: string): Partial<LastStepApplicant> => ({
  getsNoAccount: true,
  // Earlier steps read the state too, so this one is given only after the final authentication.
  state: ({isAuthenticated}) => (isAuthenticated ? ok({appState}) : undefined),
});

/**
 * The numbers become string keys. The rows by name come after the generated ones, so a name that
 * had the same number as a fee case would replace it. A number without a row gives undefined,
 * which the type makes callers handle.
 */
export const lastStepApplicants: Record<string, LastStepApplicant | undefined> = {
  ...Object.fromEntries([...withFee(9000000670, true), ...withFee(9000000680, false)]),
  [APPLICANTS.withoutFee]: {about: 'No fee; the account is opened'},
  [APPLICANTS.refusedByCreditCheck]: {
    about: 'The credit check refuses',
    credit: refuse('Refused', {code: '111'}),
  },
  [APPLICANTS.withUnusableDetails]: {
    about: "The credit check can't use the customer's details",
    credit: refuse('Refused', {code: '103'}),
  },
  [APPLICANTS.withoutCreditCheck]: {
    about: 'The credit check is out of reach',
    credit: ok(undefined, {code: '503'}),
  },
  [APPLICANTS.refundedAfterRefusal]: {
    about: 'The account is refused after 150 seconds, and the fee is refunded',
    journey: {onbFeeCollectionRequired: true, chargeBeforeAccCreation: true},
    payer: 'prompt',
    ...endsIn('3019'),
  },
  [APPLICANTS.withOpenSavingsAccount]: {
    about: "The old savings account can't be closed",
    heldAccount: 'SBA',
    ...endsIn('4014'),
  },
  [APPLICANTS.withOpenWallet]: {
    about: "The old wallet can't be closed",
    heldAccount: 'LKY',
    ...endsIn('4015'),
  },
  [APPLICANTS.withClosedSavingsAccount]: {
    about: 'The old savings account is closed, the new one refused',
    heldAccount: 'SBA',
    ...endsIn('3018'),
  },
  [APPLICANTS.withClosedWallet]: {
    about: 'The old wallet is closed, the account refused',
    heldAccount: 'FKY',
    ...endsIn('3021'),
  },
  [APPLICANTS.withEndlessOpening]: {about: 'The creation of the account never ends', ...endsIn('3016')},
};
