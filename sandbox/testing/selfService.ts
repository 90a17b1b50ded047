// For tests of self-service, on a fake clock.
import {act, screen} from '@testing-library/react-native';
import {navigationRef} from '@/currentaccount/navigationRef';
import type {SelfServiceRoutes} from '@/currentaccount/routeTypes';
import {type Holder, meera, PASSCODE} from '../bank/holders';
import type {Replies, Reply} from '../bank/reply';
import type {Session} from '../bank/session';
import {answer, calls} from '../host/answers';
import {openRoot} from './openRoot';
import {pass, press, settle, type} from './user';

export const expired: Reply = {status: 401, body: {exp: 'token expired'}};

export const refusedWith = (code: string, description?: string): Reply => ({
  body: {meta: {status: 1, code, description}},
});

export const KEYS = 'RNVTMUtilityBridge.getCurrentAccountKeys';
export const PARAMS = 'RNVTMUtilityBridge.getCurrentAccountParams';

/** Opens the passcode entry. The host's digest is the text itself, so that a hash can be read. */
export function openSelfService(replies?: Replies, holder: Holder = meera): Promise<Session> {
  answer(PARAMS, holder.session);
  answer('sha512lib.sha512', (text: string) => text);
  return openRoot({screenName: 'vtm_ca_profile', replies});
}

export async function submitPasscode(passcode = PASSCODE): Promise<void> {
  await type('enter 4 digit passcode', passcode);
  await press('SUBMIT');
  await settle();
}

/** Enters the dashboard's passcode, then empties the lists of requests and host calls: a test sees only later ones. */
export async function logIn(replies?: Replies, holder?: Holder): Promise<Session> {
  const session = await openSelfService(replies, holder);
  await pass(1000);
  await submitPasscode();
  screen.getByText('View Profile');
  session.requests.length = 0;
  calls.length = 0;
  return session;
}

export async function goTo<Name extends keyof SelfServiceRoutes>(
  name: Name,
  params?: SelfServiceRoutes[Name],
) {
  act(() => navigationRef.navigate(name as string, params));
  await settle();
}

/** The names of the routes that are open, the one in front last. */
export const stack = () => navigationRef.getRootState()?.routes.map(({name}) => name);

/** Which of these texts are shown. */
export const shownOf = (...texts: (string | RegExp)[]) =>
  texts.filter(text => screen.queryAllByText(text).length > 0);
