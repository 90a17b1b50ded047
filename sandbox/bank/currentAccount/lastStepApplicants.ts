// Applicants whose case is played in the review or a later step.
import {ok, type Reply, refuse} from '../reply';
import type {Applicant} from './applicant';

/** How the fee is paid. If an applicant has none of these, the tester decides when it is paid. */
type Payer = 'prompt' | 'late' | 'refused' | 'turnover' | 'secondTry' | 'sessionEnds' | 'noQrCode';

interface LastStepApplicant extends Applicant {
  credit?: Reply;
  payer?: Payer;
  getsNoAccount?: boolean;
}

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

const withFee = (firstNumber: number, chargeBeforeAccCreation: boolean) =>
  payers.map(([payer, how], index): [number, LastStepApplicant] => [
    firstNumber + index,
    {
      about: `A fee ${chargeBeforeAccCreation ? 'before the final authentication' : 'after the opening'}: ${how}`,
      journey: {onbFeeCollectionRequired: true, chargeBeforeAccCreation},
      payer,
    },
  ]);

const endsIn = (appState: string): Partial<LastStepApplicant> => ({
  getsNoAccount: true,
  // Earlier steps read the state too, so this one is given only after the final authentication.
  state: ({isAuthenticated}) => (isAuthenticated ? ok({appState}) : undefined),
});

export const lastStepApplicants: Record<string, LastStepApplicant | undefined> = {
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
