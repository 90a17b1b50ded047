// For tests of the market view, on a fake clock: the way to the map, and what the bank was asked.
import {screen} from '@testing-library/react-native';
import {store} from '../../src/trovik/core/state/store';
import type {Session} from '../bank/session';
import {calls} from '../host/answers';
import {openScreen, type Scene} from './openScreen';
import {press, settle} from './user';

/** Presses one after the other, and lets what each starts come to its end. */
export async function pressAll(...names: (string | RegExp)[]): Promise<void> {
  for (const name of names) {
    await press(name);
    await settle();
  }
}

/** Opens the map, and applies the first popup with these choices. */
export async function openMap(choices: string[] = [], scene?: Scene) {
  const session = await openScreen('MapWithOutlets', scene);
  await pressAll(...choices, 'APPLY');
  return session;
}

/** The requests whose path ends so, oldest first. */
export const asked = ({requests}: Session, end: string) => requests.filter(({path}) => path.endsWith(end));

export const lastBody = (session: Session, end: string) => asked(session, end).at(-1)?.body;

export const isLoading = () => store.getState().toggleLoader;

export const hasControl = (name: string | RegExp) => screen.queryAllByRole('button', {name}).length > 0;

export const openedLinks = () => calls.filter(({name}) => name === 'device.link').map(({args}) => args[0]);
