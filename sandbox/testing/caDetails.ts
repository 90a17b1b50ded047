// For tests of a current account's steps between the e-KYC and the review.

import {screen} from '@testing-library/react-native';
import type {detailRoutes} from '@/trovik/onboarding/currentaccount/detailRoutes';
import type {Replies, Reply} from '../bank/reply';
import {openScreen, type Scene} from './openScreen';
import {sentIn} from './requests';
import {press, settle, tap} from './user';

/** Opens a step and lets it load. `sent` returns the requests so far, by the end of their path. */
export async function openDetailStep(name: keyof typeof detailRoutes, stage: Scene, replies?: Replies) {
  const session = await openScreen(name, {...stage, replies});
  await settle();
  return {session, sent: sentIn(session)};
}

export const refusal = (code: string | number, data?: object, description?: string): Reply => ({
  body: {meta: {status: 1, code, description}, data},
});

export async function choose(list: string, entry: string, at?: number): Promise<void> {
  await press(list, at);
  await press(entry);
}

export async function tickAll(): Promise<void> {
  for (const box of screen.queryAllByRole('checkbox', {checked: false}))
    await press(box.props.accessibilityLabel);
}

export const proceed = () => tap('Proceed');

/** Expects each of these texts to be shown, exactly once. */
export function expectTexts(...texts: string[]): void {
  for (const text of texts) expect(screen.getByText(text)).toBeVisible();
}
