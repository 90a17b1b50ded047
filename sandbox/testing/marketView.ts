// For tests of the market view, on a fake clock: the way to the map, and what the bank was asked.

import {screen} from '@testing-library/react-native';
import type {Session} from '../bank/session';
import {openScreen, type Scene} from './openScreen';
import {sentTo} from './requests';
import {tap} from './user';

/** Opens the map, and applies the first popup with these choices. */
export async function openMap(choices: string[] = [], scene?: Scene) {
  const session = await openScreen('MapWithOutlets', scene);
  await tap(...choices, 'APPLY');
  return session;
}

export const lastBody = (session: Session, end: string) => sentTo(session, end).at(-1)?.body;

export const hasControl = (name: string | RegExp) => screen.queryAllByRole('button', {name}).length > 0;
