// Applicants whose case plays from the review on.
import {ok, type Reply, refuse} from '../reply';
import type {Applicant} from './applicant';

/** How the fee comes; without one of these, only when the tester says so. */
type Payer = 'prompt' | 'late' | 'refused' | 'turnover' | 'secondTry' | 'sessionEnds' | 'noQrCode';

/**
 * Adds what the closing steps look up about an applicant. `credit` is a complete reply, so a case
 * can set the code as well as the text.
 */
interface ClosingApplicant extends Applicant {
  credit?: Reply;
  payer?: Payer;
  getsNoAccount?: boolean;
}

/**
 * The position in this list decides the mobile number, because `withFee` adds the index to its
 * first number. A new case belongs at the end: put in the middle, it would shift the numbers of
 * those after it.
 */
const payers: [Payer | undefined, string][] = [
  [undefined, 'paid when you say so, or never; there are three QR codes'],
  ['prompt', 'paid at once'],
  ['late', 'paid after the countdown'],
  ['refused', 'the payment is refused'],
  ['turnover', 'refused for the turnover'],
  ['secondTry', 'paid at the second try'],
  ['sessionEnds', 'paid just before the session ends; start the application again'],
  ['noQrCode', 'no QR code is to be had'],
];

/**
 * Makes one applicant for each payer, as pairs for `Object.fromEntries`. From 9000000670 the
 * fourth payer, `refused`, gets 9000000673. The eight cases end at 9000000677, below the second
 * series at 9000000680; more than ten would run into it.
 */
const withFee = (firstNumber: number, chargeBeforeAccCreation: boolean) =>
  payers.map(([payer, how], index): [number, ClosingApplicant] => [
    firstNumber + index,
    {
      about: `A fee ${chargeBeforeAccCreation ? 'before the final authentication' : 'after the opening'}: ${how}`,
      journey: {onbFeeCollectionRequired: true, chargeBeforeAccCreation},
      payer,
    },
  ]);

/**
 * Returns a part to spread into an applicant. Until the final authentication `state` gives
 * undefined, which stands for the usual reply; from then on it reports the given state each time.
 */
const endsIn = (appState: string): Partial<ClosingApplicant> => ({
  getsNoAccount: true,
  // Before the final authentication the earlier steps read the state too.
  state: ({isAuthenticated}) => (isAuthenticated ? ok({appState}) : undefined),
});

/**
 * The generated fee cases take 670 to 677 and 680 to 687 at the end of the number, the handwritten
 * ones start at 690. A handwritten entry with a generated number would replace it, as it comes
 * later in the literal.
 */
export const closingApplicants: Record<string, ClosingApplicant | undefined> = {
  ...Object.fromEntries([...withFee(9000000670, true), ...withFee(9000000680, false)]),
  9000000690: {about: 'No fee; the account is opened'},
  9000000691: {about: 'The credit check refuses', credit: refuse('Refused', {code: '111'})},
  9000000692: {
    about: "The credit check can't use the customer's details",
    credit: refuse('Refused', {code: '103'}),
  },
  9000000693: {about: 'The credit check is out of reach', credit: ok(undefined, {code: '503'})},
  9000000694: {
    about: 'The account is refused after 150 seconds, and the fee is refunded',
    journey: {onbFeeCollectionRequired: true, chargeBeforeAccCreation: true},
    payer: 'prompt',
    ...endsIn('3019'),
  },
  9000000695: {about: "The old savings account can't be closed", heldAccount: 'SBA', ...endsIn('4014')},
  9000000696: {about: "The old wallet can't be closed", heldAccount: 'LKY', ...endsIn('4015')},
  9000000697: {
    about: 'The old savings account is closed, the new one refused',
    heldAccount: 'SBA',
    ...endsIn('3018'),
  },
  9000000698: {about: 'The old wallet is closed, the account refused', heldAccount: 'FKY', ...endsIn('3021')},
  9000000699: {about: 'The creation of the account never ends', ...endsIn('3016')},
};
