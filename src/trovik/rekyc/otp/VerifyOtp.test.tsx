/*
 * Runs both OTP flows from the entry of the number to the first step, against the replies of the
 * sandbox bank. `sendCode` opens a flow and requests an OTP, then `verify` enters a code. The
 * first test checks what is sent and stored on success; the second, that a failure leaves no
 * retailer and no token behind.
 */
import {screen} from '@testing-library/react-native';
import {getCustomerToken, refreshNativeHeaders} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {AGENTS, RENEWALS} from '~sandbox/bank/numbers';
import {ok, type Replies, type Reply} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';
import {badGateway, SESSION_EXPIRED, unauthorized} from '~sandbox/testing/replies';
import {inFront, shownRoute} from '~sandbox/testing/shown';
import {press, pressTwice, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers();

const customerId = RENEWALS.atTheShop;
const authToken = `renewal-${customerId}`;
const REKYC = 'RetailerRekycSendOtp';
const SHOP = 'ShopEditSendOtp';
type Flow = typeof REKYC | typeof SHOP;
const atVerification = {[REKYC]: 'RetailerRekycVerifyOtp', [SHOP]: 'ShopEditVerifyOtp'};

async function sendCode(route: Flow, replies?: Replies) {
  const {requests} = await openScreen(route, {
    replies,
    state: {shopDetailsData: {shopName: 'The last one'}},
    // Refreshes the headers before the screen opens, so the requests start from the agent's own
    // session.
    prepare: () => refreshNativeHeaders({}),
  });
  await type('Enter retailer mobile number', customerId);
  await press('Get verification code');
  await rest(200);
  return requests;
}

/**
 * Presses twice, since a second press during a verification must not send another one.
 */
async function verify(code = '123456') {
  await type('Enter verification code', code);
  await pressTwice('Verify');
  await rest();
}

test.each<[Flow, string, string, object, object, string]>([
  [
    REKYC,
    'RET_REKYC',
    'RET',
    {appId: `RKY${customerId}`},
    {shopName: 'The last one'},
    'RetailerRekycDashboard',
  ],
  [SHOP, 'SHOP_ADDRESS_CHANGE_REQUEST', 'DIST', {}, {}, 'ShopEditAddressDetails'],
])('%s: the code sent last opens the first step', async (route, requestType, apptype, id, address, next) => {
  const requests = await sendCode(route);
  await press('Resend OTP');
  await rest(200);
  await verify();

  // Until the OTP is verified there is no retailer's token, so these requests carry the agent's.
  const headers = {'x-access-token': `agent-${AGENTS.teamLead}`, apptype: 'DIST'};
  const send = {headers, body: {requestType, customerId, ver: '1.0'}};
  const proof = {
    requestType: 'RET_REKYC',
    customerId,
    otpCode: '123456',
    verToken: 'otp-2',
    tempDataModel: '',
  };
  // Two OTPs, one verification with the token of the second OTP, then the first request of the
  // next step. That one already carries the retailer's token, so the retailer must be set before
  // the route opens.
  expect(requests.slice(0, 4)).toMatchObject([
    send,
    send,
    {headers: {...headers, apptype}, body: proof},
    {headers: {'x-access-token': authToken, apptype: 'RET'}},
  ]);
  const {retailerRekycData, shopDetailsData} = store.getState();
  // `toStrictEqual` also fails on a key that is `undefined`, so a shop edit has to leave `appId`
  // out altogether.
  expect([retailerRekycData, shopDetailsData]).toStrictEqual([{customerId, authToken, ...id}, address]);
  expect(shownRoute()).toBe(next);
});

// `codeLeft` follows from `emptiesCode`: a failed re-KYC empties the field, a failed shop edit
// keeps "111111".
test.each<[Flow, string, Reply | undefined, popup: string, codeLeft: string]>([
  [REKYC, 'a wrong code', undefined, 'The OTP is not correct. Please try again.', ''],
  [SHOP, 'a wrong code', undefined, 'The OTP is not correct. Please try again.', '111111'],
  [REKYC, 'no envelope', badGateway, 'Something went wrong!', ''],
  [REKYC, 'no application', ok({authToken}), 'Something went wrong!', ''],
  [SHOP, 'no token', ok({}), 'Something went wrong!', '111111'],
  [REKYC, 'an expired session', unauthorized, SESSION_EXPIRED, ''],
])('%s: after %s no retailer is set', async (route, _, reply, popup, codeLeft) => {
  await sendCode(route, reply && {'/application/verify': reply});
  await verify('111111');
  const set = {retailer: store.getState().retailerRekycData, token: getCustomerToken()};
  expect({...inFront(), ...set}).toEqual({
    route: atVerification[route],
    popup,
    retailer: undefined,
    token: undefined,
  });
  expect(screen.getByLabelText('Enter verification code').props.value).toBe(codeLeft);
});
