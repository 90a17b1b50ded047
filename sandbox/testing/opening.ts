// For tests of the opening of a current account.
import {screen} from '@testing-library/react-native';
import {navigationRef} from '../../src/trovik/core/navigation/openRoute';
import {store} from '../../src/trovik/core/state/store';
import type {Reply} from '../bank/reply';
import {calls} from '../host/answers';
import {openScreen} from './openScreen';
import {rest} from './user';

/** Opens a step and lets it load. Gives what it has sent, by the end of the path. */
export async function openStep(...opening: Parameters<typeof openScreen>) {
  const {requests} = await openScreen(...opening);
  await rest(1200);
  return (path = '') => requests.filter(request => request.path.endsWith(path));
}

export const withStatus = (status: unknown, meta: object = {}): Reply => ({body: {meta: {status, ...meta}}});

/** The route in front, or that the loader covers it. */
export const inFront = () =>
  store.getState().toggleLoader ? 'the loader' : navigationRef.getCurrentRoute()?.name;

export const failureKey = () =>
  (navigationRef.getCurrentRoute()?.params as {parseError?: string})?.parseError;

export const codesShown = () =>
  screen.queryAllByText(/^Error Code: /).map(line => line.props.children.slice(-3));

export const eventsLogged = () => calls.filter(({name}) => name === 'device.event').map(({args}) => args[0]);
