/*
 * Checks what the profile screen shows after four kinds of reply, and that the user name in the
 * shared state agrees with it.
 */
import {screen} from '@testing-library/react-native';
import {store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {ok, refuse} from '~sandbox/bank/reply';
import {openScreen} from '~sandbox/testing/openScreen';

const profile = {mobileNo: AGENTS.teamLead, userName: 'Asha V. Rao', category: 'RET', circleName: 'Haryana'};

// The last two replies bring no new name, so both rows expect the one that the state had before.
test.each([
  ['a role with a title', ok({...profile, promoterType: 'TL'}), ['Asha V. Rao', 'Team Leader', 'Haryana']],
  ['a role without one', ok({...profile, promoterType: 'XYZ'}), ['Asha V. Rao', 'XYZ']],
  ['a reply without a profile', ok(), ['Asha Verma', 'Meera Nair']],
  ['a refusal', refuse('Not now'), ['Not now', 'Asha Verma', 'Meera Nair']],
])('shows the profile after %s', async (_, reply, texts) => {
  await openScreen('MyProfile', {replies: {'/users/user-profile': reply}});
  for (const text of texts) await screen.findByText(text);
  // The refusal row begins with its error message, which puts the user name at index 1 instead of
  // 0.
  expect(store.getState().userDetails?.userName).toBe(texts.at(texts[0] === 'Not now' ? 1 : 0));
});
