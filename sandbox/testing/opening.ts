// For tests of the opening of a current account.

import {screen} from '@testing-library/react-native';
import type {Reply} from '../bank/reply';
import {openScreen} from './openScreen';
import {sentIn} from './requests';
import {rest} from './user';

/** Opens a step and lets it load. Returns a function that finds its requests by the end of their path. */
export async function openStep(...opening: Parameters<typeof openScreen>) {
  const session = await openScreen(...opening);
  await rest(1200);
  return sentIn(session);
}

export const withStatus = (status: unknown, meta: object = {}): Reply => ({body: {meta: {status, ...meta}}});

export const codesShown = () =>
  screen.queryAllByText(/^Error Code: /).map(line => line.props.children.slice(-3));
