// For tests: starts the merchant's and retailer's root as its host would, on the simulated host, phone and bank.
import {render, screen} from '@testing-library/react-native';
import {App, type LaunchData} from '@/currentaccount/App';
import type {Replies} from '../bank/reply';
import {newSession} from '../bank/session';
import {connectBank} from './connectBank';
import {pass} from './user';

interface Scene extends LaunchData {
  /** Replies in place of the bank's usual ones, by the end of the path. */
  replies?: Replies;
}

/** Returns the bank's session, whose `requests` tell what the app has asked for. */
export async function openRoot({replies, ...launchData}: Scene = {}) {
  const session = newSession();
  connectBank(session, replies);
  render(<App {...launchData} />);
  await pass(0);
  return session;
}

/** Whether a screen of this root is covered while it waits. */
export const isLoading = () => screen.queryByLabelText('Loading') !== null;
