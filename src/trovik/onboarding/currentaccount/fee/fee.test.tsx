/*
 * Drives the fee step from the request for a QR code to its outcome, against a sandbox bank with
 * scripted replies and a clock moved by hand. A typical case opens a screen, lets seconds pass,
 * then compares the route stack and the number of requests. The counts matter as much as the
 * screens: they show that polling stops when it should and that no customer gets a second QR code
 * without an enquiry.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {endSession} from '@/trovik/core/session';
import {APPLICANTS} from '~sandbox/bank/numbers';
import {ok, type Reply, refuse} from '~sandbox/bank/reply';
import {afterEkyc} from '~sandbox/roots/caStages';
import {openStep} from '~sandbox/testing/opening';
import {openLastStep, passSeconds, stack} from '~sandbox/testing/openLastStep';
import {inTurn, lost} from '~sandbox/testing/replies';
import {shownRoute} from '~sandbox/testing/shown';
import {press, pressBack, pressEach, pressTwice, settle} from '~sandbox/testing/user';
import {markQrShown, markResumed, wasQrShown} from './shownQrCodes';

jest.useFakeTimers();

/**
 * This customer pays ahead of the final authentication, so a received fee leads to FinalBiometric
 * after a popup. The next one pays last and goes straight to SuccessStatus.
 */
const BEFORE = APPLICANTS.payingFeeFirst;
const AFTER = APPLICANTS.payingFeeLast;
const QR = '/onb-fee/generate-qr-string';
const ENQUIRY = '/onb-fee/transaction-enquiry';
const REPORT = '/wdtToken/api/v2/application/update';

const paid = ok({txnStatus: 'SUCCESS'});
/**
 * An accepted reply, but not a conclusive one, so polling goes on.
 */
const open = ok({txnStatus: 'PENDING'});
/**
 * The code gives an enquiry its meaning: ONB_409 and MER_025 are final, ONB_418 means the wrong
 * payer, and 500 isn't in the table of refusals and so counts as still open.
 */
const refused = (code: string) => refuse('Refused', {code});
const times = (count: number, reply: Reply) => Array<Reply>(count).fill(reply);

/**
 * Without answers, nothing is scripted and the sandbox bank replies by its own rules.
 */
const openCharges = (applicant: string, ...answers: Reply[]) =>
  openLastStep('ChargesScreen', {
    applicant,
    replies: answers.length ? {[ENQUIRY]: inTurn(...answers)} : {},
  });

describe('the QR code', () => {
  // The number is the total of requests. A lost reply ends the tries at once. An accepted reply
  // with an empty or absent `qrString` counts as a refusal and is tried again, up to three
  // requests. ONB_412 ends the tries early, here at the second.
  test.each([
    ['no connection', [lost], 1, 'Error Code: 169'],
    ['three replies without a code', [ok({qrString: ''}), refused('500'), ok()], 3, 'Error Code: 168'],
    ['a refusal for good', [refused('500'), refused('ONB_412')], 2, 'Please try again after 24 hours.'],
  ])('%s ends on the failure screen', async (_, replies, asked, text) => {
    const sent = await openLastStep('ChargesScreen', {
      applicant: AFTER,
      replies: {[QR]: inTurn(...replies)},
    });
    await passSeconds(4);
    // Tries are 5 seconds apart, so after 4 seconds there is no second one yet.
    expect(sent()).toHaveLength(1);
    await passSeconds(30);
    await pressBack();

    expect(screen.getByText(text)).toBeVisible();
    expect(stack()).toEqual(['ChargesScreen', 'ChargesFailureScreen']);
    // Matching an array also compares its length, so this checks the number of requests as well as
    // their headers.
    expect(sent()).toMatchObject(
      Array(asked).fill({headers: {customerid: AFTER, chargebeforeacccreation: 'false'}}),
    );
    await press('Home');
    expect(shownRoute()).toBe('Dashboard');
  });

  test.each([
    ['SuccessScreen', []],
    ['SubscriptionCharges', [/^Yearly/]],
  ] as const)('a late second press on %s leaves the failure in front', async (name, choices) => {
    await openLastStep(name, {applicant: AFTER, params: {status: 'success'}, replies: {[QR]: lost}});
    await pressEach(...choices);
    // Kept from before the first press, because the second must hit the screen that by then lies
    // beneath the failure.
    const button = screen.getByRole('button', {name: 'Proceed'});
    await press('Proceed');
    await settle();
    await act(async () => void fireEvent.press(button));

    expect(stack()).toEqual([name, 'ChargesScreen', 'ChargesFailureScreen']);
  });

  // A sole proprietor is always prompted, an individual only if the bank requires matching names.
  // The turnover flag then picks the wording: firm above the threshold, customer below it.
  test.each([
    ['a sole proprietor', 'soleProp', {}, ["Please pay from a bank account in the customer's own name."]],
    ['an individual with a high turnover', 'individual', {isTurnoverAboveThreshold: true}, []],
    [
      'an individual whose firm must pay',
      'individual',
      {isTurnoverAboveThreshold: true, isVpaNameMatchRequiredForIndividual: true},
      ["Please pay from a bank account in the firm's name."],
    ],
  ] as const)('is shown to %s', async (_, caOnbType, flags, prompts) => {
    const replies = {[QR]: ok({qrString: 'upi://pay', planAmount: '1499', ...flags})};
    await openLastStep('ChargesScreen', {state: {caOnbType}, replies});
    await passSeconds(3);

    screen.getByLabelText('QR code');
    screen.getByText('INR 1499');
    screen.getByText(/wait for 97 seconds/);
    expect(screen.queryAllByText(/^Please pay from/).map(({props}) => props.children)).toEqual(prompts);
  });

  test('has a countdown that stands still while another app is in front, as no enquiry is made then', async () => {
    await openLastStep('ChargesScreen');
    await passSeconds(3);
    // This moves the clock without firing timers. The countdown goes by its ticks, 100 - 3 - 1 =
    // 96; one that read the clock would show 6.
    jest.setSystemTime(Date.now() + 90_000);
    await passSeconds(1);
    screen.getByText(/wait for 96 seconds/);
  });
});

describe('the enquiries', () => {
  const slow = {...open, delay: 5000};

  // Enquiries start at 10 seconds, and each pause of 10 begins after a reply. So the first case is
  // paid at 30, and its popup of 3 seconds ends at 33, between the checks at 32 and 34. Slow
  // replies come every 15 seconds: the seventh at 105, after the countdown's end at 100, hence the
  // loader at 102. The eighth comes at 120 and is never used, even if paid; the payment screen
  // makes the ninth enquiry at once.
  test.each<[string, string, Reply[], [seconds: number, ...routes: string[]][], number]>([
    ['paid before the opening', BEFORE, [lost, open, paid], [[32], [2, 'FinalBiometric']], 3],
    ['paid after the opening', AFTER, [paid], [[9], [2, 'SuccessStatus']], 1],
    ['refused', BEFORE, [open, refused('ONB_409')], [[19], [2, 'PaymentScreen']], 3],
    [
      'the eighth answer is left to the next screen',
      AFTER,
      [...times(7, open), paid],
      [[99], [2, 'PaymentScreen', 'SuccessStatus']],
      9,
    ],
    [
      'paid after the countdown',
      AFTER,
      [...times(6, slow), {...paid, delay: 5000}],
      [
        [102, 'loader'],
        [5, 'SuccessStatus'],
      ],
      7,
    ],
    [
      'slow and open',
      BEFORE,
      [...times(8, slow), paid],
      [
        [118, 'loader'],
        [7, 'PaymentScreen', 'FinalBiometric'],
      ],
      9,
    ],
  ])('%s', async (_, applicant, answers, moments, asked) => {
    const sent = await openCharges(applicant, ...answers);
    // Seconds add up from entry to entry: 32 and then 2 means checks at 32 and 34.
    for (const [seconds, ...routes] of moments) {
      await passSeconds(seconds);
      expect(stack()).toEqual(['ChargesScreen', ...routes]);
    }

    const end = stack();
    // Two more minutes would reveal a timer or poll that is still running.
    await passSeconds(120);
    expect({stack: stack(), enquiries: sent(ENQUIRY).length, codes: sent(QR).length}).toEqual({
      stack: end,
      enquiries: asked,
      codes: 1,
    });
  });

  // Lost and open replies are both asked again after 10 seconds, up to four enquiries. Only
  // running out of tries sends a report; a conclusive refusal sends none.
  test.each([
    ['a refusal', 3, [lost, open, refused('MER_025')], ['Payment failed', 'Please pay again to go on.'], []],
    [
      'another payer',
      1,
      [refused('ONB_418')],
      ["The payment did not come from an account in the firm's name."],
      [],
    ],
    [
      'nothing in four answers',
      4,
      [refused('500')],
      ['Payment failed', 'Please pay again to go on.'],
      [{body: {appId: `CA${BEFORE}`, phone: BEFORE, activity: 'ONB_CHARGES_TRANS_ENQ_RETRIES_FAILED'}}],
    ],
  ])('the payment screen says why it failed: %s', async (_, asked, answers, texts, reports) => {
    // The report gets no reply here, yet the failure must still be shown.
    const replies = {[ENQUIRY]: inTurn(...answers), [REPORT]: lost};
    const sent = await openLastStep('PaymentScreen', {
      applicant: BEFORE,
      params: {thresholdFlag: true},
      replies,
    });
    await passSeconds(60);
    await pressBack();

    const shown = screen.getAllByText(/^(Payment failed|Please pay again|The payment did)/);
    expect(shown.map(({props}) => props.children)).toEqual(texts);
    expect({stack: stack(), enquiries: sent(ENQUIRY).length}).toEqual({
      stack: ['PaymentScreen'],
      enquiries: asked,
    });
    expect(sent(REPORT)).toMatchObject(reports);
  });

  // The turnover flag comes with the QR code and reaches the payment screen as `thresholdFlag`.
  // ONB_418 at 10 seconds opens that screen, whose own enquiry gets the same refusal.
  test.each([
    ['high', true, "The payment did not come from an account in the firm's name."],
    ['low', false, "The payment did not come from an account in the customer's own name."],
  ])('another payer is told whose account must pay: a %s turnover', async (...[, isAbove, text]) => {
    const replies = {
      [QR]: ok({qrString: 'upi://pay', isTurnoverAboveThreshold: isAbove}),
      [ENQUIRY]: refused('ONB_418'),
    };
    await openLastStep('ChargesScreen', {applicant: BEFORE, replies});
    await passSeconds(11);

    expect(stack()).toEqual(['ChargesScreen', 'PaymentScreen']);
    screen.getByText(text);
  });

  test('if the countdown fails, "Proceed" is shown instead, and ends them', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    // Only the first interval fails; later ones work as usual.
    const prepare = () =>
      jest.spyOn(globalThis, 'setInterval').mockImplementationOnce(() => {
        throw new Error('No timer');
      });
    const sent = await openLastStep('ChargesScreen', {
      applicant: BEFORE,
      replies: {[ENQUIRY]: paid},
      prepare,
    });
    await pressTwice('Proceed');
    jest.restoreAllMocks();
    await passSeconds(30);

    expect(stack()).toEqual(['ChargesScreen', 'PaymentScreen', 'FinalBiometric']);
    // The one enquiry is the payment screen's: "Proceed" ended the other polling before its first
    // enquiry at 10 seconds.
    expect(sent(ENQUIRY)).toHaveLength(1);
  });

  // The seconds stop each case midway: at 1 the code's reply is still due, at 11 the enquiry of
  // second 10 is unanswered, or the popup of 3 seconds is still up.
  test.each([
    ['its QR code is asked for', {[QR]: {...refused('500'), delay: 2000}}, 1],
    ['an enquiry is out', {[ENQUIRY]: {...paid, delay: 2000}}, 11],
    ['the success is shown', {[ENQUIRY]: paid}, 11],
  ])('a screen that is closed while %s does nothing more', async (_, replies, seconds) => {
    const sent = await openLastStep('ChargesScreen', {applicant: BEFORE, replies});
    await passSeconds(seconds);
    const asked = sent('onb-fee').length;
    act(() => openRoute('appTabs'));
    await passSeconds(120);

    expect({stack: stack(), sent: sent('onb-fee').length}).toEqual({stack: [], sent: asked});
  });
});

describe('nobody pays twice', () => {
  // A lost reply and a gateway's page both count as unanswered. As this run has shown a QR code,
  // they lead to the failure screen and not to a new code.
  test.each([
    ['the fee has come meanwhile', paid, 'FinalBiometric', [ENQUIRY]],
    ['the bank says it has not', refused('ONB_409'), undefined, [ENQUIRY, QR]],
    ['the bank is out of reach', lost, 'ChargesFailureScreen', [ENQUIRY]],
    ['a gateway answers in its place', {status: 502, body: 'Bad gateway'}, 'ChargesFailureScreen', [ENQUIRY]],
  ])('"RETRY PAYMENT" asks first: %s', async (_, answer, next, asked) => {
    const sent = await openCharges(BEFORE, refused('ONB_409'), refused('ONB_409'), answer);
    await passSeconds(11);
    // Marks where the retry begins, so that the requests before it aren't counted.
    const before = sent().length;
    await pressTwice('RETRY PAYMENT');
    await passSeconds(5);

    // The retry replaces the payment screen with a new charges screen, hence two of them. The
    // double press must not add a third.
    expect(stack()).toEqual(['ChargesScreen', 'ChargesScreen', next].filter(Boolean));
    expect(
      sent()
        .slice(before)
        .filter(({path}) => path.includes('onb-fee')),
    ).toMatchObject(asked.map(path => ({path: expect.stringContaining(path)})));
  });

  test('also when the application is started again after the end of its session', async () => {
    const applicant = APPLICANTS.payingFeeAsSessionEnds;
    const sent = await openCharges(applicant);
    await passSeconds(11);
    await press('Home');
    expect(stack()).toEqual([]);

    // The application's QR code is still remembered, so the bank is asked first and the received
    // fee is found without a second code.
    act(() => openRoute('ChargesScreen'));
    await settle();
    expect(stack()).toEqual(['ChargesScreen', 'SuccessStatus']);
    expect(sent(QR)).toHaveLength(1);
    screen.getByText(`Your payment for mobile number\n${applicant} is received.`);
  });

  // The map of shown codes lives in its module, outside the session's state, so ending the session
  // doesn't clear it.
  test("also after the agent's next sign-in: the enquiries have ended, but the QR code is remembered", async () => {
    const sent = await openCharges(BEFORE);
    await passSeconds(11);
    act(endSession);
    await passSeconds(120);

    expect(sent(ENQUIRY)).toHaveLength(1);
    expect(wasQrShown(`CA${BEFORE}`)).toBe(true);
    expect(stack()).not.toContain('loader');
  });

  test('but whoever has resumed an application without a QR code gets one', async () => {
    const applicant = APPLICANTS.payingFeeFirstAtOnce;
    // A resumed application only "perhaps" had a code, so one enquiry comes first. The bank
    // answers that the fee is open, and a code follows.
    markResumed(`CA${applicant}`);
    const sent = await openStep('ChargesScreen', afterEkyc(applicant));

    expect(sent(ENQUIRY)).toMatchObject([{headers: {customerid: applicant}}]);
    expect(sent(QR)).toHaveLength(1);
  });

  // Codes are remembered by application id, so this customer goes straight to the QR request.
  test("another application's QR code causes no enquiry", async () => {
    markQrShown(`CA${BEFORE}`);
    const sent = await openCharges(AFTER);

    expect({enquiries: sent(ENQUIRY).length, codes: sent(QR).length}).toEqual({enquiries: 0, codes: 1});
  });
});
