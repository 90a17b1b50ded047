// In the middle of each flow the session expires, and another agent signs in. The app must then behave as on a new
// phone.

import {act, fireEvent, screen} from '@testing-library/react-native';
import {getApiUrl} from '@/trovik/core/requests/endpoints';
import {initiateOpenApiCall} from '@/trovik/core/requests/initiateAPICall';
import {getCustomerToken, getDistAppType} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {answer as usualReply} from '~sandbox/bank/answer';
import {AGENTS, OUTLETS} from '~sandbox/bank/numbers';
import type {Replies, Reply} from '~sandbox/bank/reply';
import type {Session} from '~sandbox/bank/session';
import {answer, calls, forget} from '~sandbox/host/answers';
import {isHeard} from '~sandbox/host/host';
import {trovikScenes} from '~sandbox/roots/allScenes';
import {routeOf, type TrovikScene} from '~sandbox/roots/scene';
import {openScreen} from '~sandbox/testing/openScreen';
import {shownRoute} from '~sandbox/testing/shown';
import {pass, press, pressEach, rest, type} from '~sandbox/testing/user';

jest.useFakeTimers({advanceTimers: true});

/** Longer than the popup of an expired session and the next sign-in take. */
const LATE = 9000;

const ofAppServices: Reply = {body: {exp: 'token expired'}};
const ofOnboarding: Reply = {body: {meta: {status: '001'}}};
const ofAccounts: Reply = {body: {meta: {status: 1, code: '999998'}}};
const unauthorized: Reply = {status: 401, body: {}};

const heardEvents = [
  'sendRETInformation',
  'sendAgentInformation',
  'sendCurrAccAUAInformation',
  'onBackgroundLocation',
];

/** Signs in and waits for two minutes. Returns all that can be observed of that. */
async function signInAndRest({requests}: Session) {
  await type('Mobile number', AGENTS.hubHead);
  await type('Password', 'Agent@123');
  requests.length = 0;
  await press('Log in');
  await rest();
  calls.length = 0;
  await pass(120_000);
  return {
    route: shownRoute(),
    state: {
      ...store.getState(),
      lastLogin: undefined,
      gotoLogin: false,
      showDistError: store.getState().showDistError?.show ?? false,
    },
    sent: requests
      .filter(({path}) => !path.startsWith('/pictures/'))
      .map(({path, headers}) => ({
        path,
        token: headers['x-access-token'],
        apptype: headers.apptype,
        customer: headers.customerhandlenumber,
      })),
    askedOfHost: calls.map(({name}) => name),
    customer: {
      token: getCustomerToken(),
      appType: getDistAppType(),
    },
    timers: jest.getTimerCount(),
    listeners: heardEvents.filter(isHeard),
  };
}

let onFreshPhone: Awaited<ReturnType<typeof signInAndRest>> | undefined;

beforeEach(async () => {
  if (onFreshPhone) return;
  onFreshPhone = await signInAndRest(await openScreen('login'));
  screen.unmount();
});

/** In the metro the host's tracking runs beside the timer. */
const METRO_VISIT = 'MerchantDetails:metro';

const scenes: Record<string, TrovikScene> = Object.assign({}, ...Object.values(trovikScenes));
scenes[METRO_VISIT] = {...scenes.MerchantDetails, mobileNo: AGENTS.atMetroStations};

async function openScene(name: string, replies: Replies) {
  const session = await openScreen(routeOf(name) as 'Dashboard', {...scenes[name], replies} as object);
  await rest();
  return session;
}

/** Sends a request outside the flow, whose reply says that the session is over. */
async function expireBeside() {
  act(() => void initiateOpenApiCall({url: `${getApiUrl('CHECK_IN_CONFIG_API')}/expired`, payload: {}}));
  await rest(3200);
}

async function authenticate() {
  for (const box of screen.getAllByRole('checkbox'))
    if (!box.props.accessibilityState?.checked) fireEvent.press(box);
  // A tick may be saved at once, under the loader.
  await rest(200);
  await press('Fingerprint');
}

async function sendDeposit() {
  await press('Click document photo');
  await rest();
  await press('Proceed');
}

describe.each<[flow: string, scene: string, begin: () => Promise<void>, path: string, expired: Reply]>([
  ["a distributor's onboarding", 'SecurityDeposit:rejected', sendDeposit, '/api/v1/files', ofOnboarding],
  ["a retailer's onboarding", 'AjentAuthentication', authenticate, '/state/phone', ofOnboarding],
  ["a current account's opening", 'FinalBiometric', authenticate, '/aadhaar/aua', ofAccounts],
  ['a re-KYC', 'RetailerRekycAuthentications', authenticate, '/application/aua', unauthorized],
  ['a shop update', 'ShopEditTrovikAuthentication', authenticate, '/shop-update/aua', unauthorized],
  ['a promotion', 'FseAuthentication', authenticate, '/state/phone', ofOnboarding],
  ['a visit', METRO_VISIT, () => pressEach('Check Out'), '/check-out', ofAppServices],
])('in %s', (_, scene, begin, path, expired) => {
  const wasSent = ({requests}: Session) => requests.some(request => request.path.endsWith(path));

  test('a reply says that the session is over', async () => {
    const session = await openScene(scene, {[path]: expired});
    await begin();
    await rest(2000);
    expect(wasSent(session)).toBe(true);
    if (expired === ofAppServices) await rest(3000);
    else await press('Ok');
    expect(await signInAndRest(session)).toEqual(onFreshPhone);
  });

  test('a reply comes after the next agent has signed in', async () => {
    const session = await openScene(scene, {
      '/expired': ofAppServices,
      [path]: (request, bank) => ({
        ...usualReply({...request, body: JSON.stringify(request.body)}, bank),
        delay: LATE,
      }),
    });
    await begin();
    await rest(2000);
    expect(wasSent(session)).toBe(true);
    await expireBeside();
    expect(await signInAndRest(session)).toEqual(onFreshPhone);
  });
});

test("the host gives the phone's IMEI after the next agent has signed in", async () => {
  const session = await openScene('CheckIn', {'/expired': ofAppServices});
  answer('GeoLocation.getDeviceInfo', () => {
    forget('GeoLocation.getDeviceInfo');
    return new Promise(resolve => setTimeout(resolve, 4000, {IMEI: '1'}));
  });
  await type('mobile number', OUTLETS.retailer);
  await press('NEXT');
  await expireBeside();
  expect(await signInAndRest(session)).toEqual(onFreshPhone);
});
