/*
 * Plays the distributor's two OTP steps against a sandbox bank, from the mobile number to the
 * dashboard and out again. `sendOtp` and `verify` take a test through the steps in that order; the
 * tests then look at the requests, the route in front, the popup and the tokens. Timers are faked,
 * so the countdown moves when a helper such as `pass` drives them.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {openRoute} from '@/trovik/core/navigation/openRoute';
import {getCustomerToken, getDistAppType, getJwtToken} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {AGENTS, DISTRIBUTORS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply, refuse} from '~sandbox/bank/reply';
import {answer} from '~sandbox/host/answers';
import {openScreen} from '~sandbox/testing/openScreen';
import {sentIn} from '~sandbox/testing/requests';
import {inFront, isLoaderOn, popup, shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressBack, pressTwice, settle, submit, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const CODE = 'Enter verification code';
const agent = `agent-${AGENTS.teamLead}`;

/**
 * Opens the step with a POI status already in the state, so that a test can see it cleared later.
 * The double press means that a single request also proves the second press was ignored.
 */
async function sendOtp(mobileNo = DISTRIBUTORS.new, replies?: Replies) {
  const session = await openScreen('distributorSendOtp', {
    replies,
    state: {distAppStates: {poi: 'COMPLETED_LOCKED'}},
  });
  await type('Enter distributor mobile number', mobileNo);
  await pressTwice('Get verification code');
  await settle();
  return sentIn(session);
}

async function verify(code = '123456') {
  await type(CODE, code);
  await pressTwice('Verify');
  await settle();
}

test.each([
  ['with nine digits', '900000020'],
  ['that begins with 5', '5000000201'],
])('sends nothing to a number %s', async (_, mobileNo) => {
  const sent = await sendOtp(mobileNo);
  screen.getByText('Please enter the mobile number');
  expect(sent('/otp/send')).toEqual([]);
});

test("the keyboard's key sends the number, then the code, each once", async () => {
  const sent = sentIn(await openScreen('distributorSendOtp'));
  for (const [label, text] of [
    ['Enter distributor mobile number', DISTRIBUTORS.new],
    [CODE, '123456'],
  ]) {
    // The code field exists only after the number was submitted, so the two rounds must keep this
    // order.
    await type(label, text);
    await submit(label);
  }
  expect([sent('/otp/send').length, sent('/create').length]).toEqual([1, 1]);
});

test('a press on a step that is sliding away starts nothing', async () => {
  const {requests} = await openScreen('distributorSendOtp');
  await settle();
  // Leaves the requests that opening the screen made out of the comparison.
  const asked = requests.length;
  await type('Enter distributor mobile number', DISTRIBUTORS.new);
  // Fetched before the route changes, so that the press reaches the button of the step being left.
  const button = screen.getByRole('button', {name: 'Get verification code'});
  act(() => openRoute('Help'));
  fireEvent.press(button);
  await settle();
  expect([requests.length, isLoaderOn()]).toEqual([asked, false]);
});

test.each([
  ['a new distributor', DISTRIBUTORS.new, 'distributorOnb', 'DIST'],
  ['a distributor in re-KYC', DISTRIBUTORS.inRekyc, 'distributorRekyc', 'DIST_REKYC'],
])('the application of %s has its own token, until the flow is left', async (...row) => {
  const [, mobileNo, route, apptype] = row;
  // The refusal brings up the popup that "Ok" closes further down.
  const sent = await sendOtp(mobileNo, {'/state/appId/{id}': refuse('Later.')});
  await verify();
  // `toMatchObject` compares the length of an array too, so exactly one request of each kind went
  // out despite the double presses. Creating still uses the agent's token; the distributor's own
  // comes with the reply. Both rows ask for DIST, and the type in the reply decides, which is how
  // re-KYC ends as DIST_REKYC.
  expect(sent('/otp/send')).toMatchObject([{body: {requestType: 'DST_EKYC', customerId: mobileNo}}]);
  expect(sent('/create')).toMatchObject([
    {
      headers: {'x-access-token': agent, customerhandlenumber: mobileNo},
      body: {otpCode: '123456', appType: 'DIST'},
    },
  ]);
  expect(sent(`/appId/DST${mobileNo}`)[0].headers['x-access-token']).toBe(`distributor-${mobileNo}`);
  expect([shownRoute(), store.getState().distonBoardData?.appType]).toEqual([route, apptype]);
  // The status that `sendOtp` put in must not carry over to the new application.
  expect(store.getState().distAppStates).toBeNull();

  await press('Ok');
  await pressBack();
  await press('Yes');
  // Once the flow is left, the customer's token and type are gone and the agent's token is still
  // there.
  expect({
    ...inFront(),
    agentToken: getJwtToken(),
    customerToken: getCustomerToken(),
    appType: getDistAppType(),
  }).toEqual({
    route: 'Dashboard',
    agentToken: agent,
    customerToken: undefined,
    appType: undefined,
  });
});

test('sends three OTPs at most, and verifies with the token of the last that went out', async () => {
  const replies = [
    ok({verificationToken: 'first'}),
    refuse('Busy.'),
    ok({verificationToken: 'second'}),
    ok({verificationToken: 'third'}),
  ];
  // One reply is used up per request, so a request too many or too few would shift the tokens.
  const sent = await sendOtp(undefined, {'/v2/otp/send': () => replies.shift() as Reply});
  await pass(1000);
  // Pressed during the countdown, this sends nothing. One second of 90 has passed, and the next 89
  // end it.
  await press('Resend OTP in 89 secs');
  await pass(89_000);
  await press('Resend OTP');
  await press('Ok');
  await press('Resend OTP');
  await settle();
  // In the first second of the countdown another OTP can be sent.
  await press('Resend OTP');
  await pass(2000);
  await press(/^Resend OTP in/);
  expect(popup()?.message2).toMatch(/try again after 30 min/);
  await press('Ok');
  await verify();
  // The first OTP, the refused one and two more make four requests. The refused one doesn't count
  // towards the three.
  expect(sent('/otp/send')).toHaveLength(4);
  expect(sent('/create')[0].body.verToken).toBe('third');
});

const refusedPrompt = () => answer('device.locationServices', 'refused');
/**
 * The promise is made when the prompt is asked for; made earlier, it would be rejected with
 * nothing there to handle it.
 */
const failedPrompt = () => answer('device.locationServices', () => Promise.reject(new Error('No activity')));

// The columns are name, code, message, text left in the field, preparation and replies. The code
// stays if it never went to the bank, as with a short code or without location, and is emptied
// once it was tried there.
test.each<[string, string, RegExp, string, (() => void)?, Replies?]>([
  ['a short code', '12345', /Please enter correct verification code/, '12345'],
  ['a wrong code', '111111', /The OTP is not correct/, ''],
  ['location refused', '123456', /unable to capture your location/, '123456', refusedPrompt],
  ['a location prompt that fails', '123456', /unable to capture your location/, '123456', failedPrompt],
  [
    'a reply without token',
    '123456',
    /Something went wrong/,
    '',
    undefined,
    {'/application/create': ok({appId: 'A'})},
  ],
])(
  '%s: stays, and another OTP can be asked for at once',
  async (...[, code, told, kept, arrange, replies]) => {
    await sendOtp(undefined, replies);
    // Five seconds in, the countdown is still running. The plain "Resend OTP" found below
    // therefore shows that verifying ended it.
    await pass(5000);
    arrange?.();
    await verify(code);
    screen.getByText(told);
    screen.getByText('Resend OTP');
    expect(screen.getByLabelText(CODE).props.value).toBe(kept);
    expect([shownRoute(), isLoaderOn()]).toEqual(['distributorVerifyOtp', false]);
  },
);
