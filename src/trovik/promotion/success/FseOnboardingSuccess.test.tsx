import {act} from '@testing-library/react-native';
import {endSession} from '@/trovik/core/session';
import {store} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {openScreen} from '~sandbox/testing/openScreen';
import {apptype, openedPages} from '~sandbox/testing/promotion';
import {inFront} from '~sandbox/testing/shown';
import {press, pressBack, pressTwice, rest} from '~sandbox/testing/user';

jest.useFakeTimers();

const page = {
  url: expect.stringMatching(/\/forgetMpin$/),
  token: `agent-${AGENTS.teamLead}`,
  title: 'Create/Forgot mPIN',
};

test.each<[string, () => unknown, object[], string]>([
  ['"Continue"', () => press('Continue'), [page], 'FseOnboardingSuccess'],
  ['"Continue", twice', () => pressTwice('Continue'), [page], 'FseOnboardingSuccess'],
  ['"CANCEL"', () => press('CANCEL'), [], 'FseOnboardingSuccess'],
  ['"OK"', () => press('OK'), [page], 'Dashboard'],
  ['the back key', pressBack, [page], 'FseOnboardingSuccess'],
  ['a logout', () => void act(endSession), [], 'login'],
])('the mPIN page opens, or not, after %s', async (_, action, pages, route) => {
  await openScreen('FseOnboardingSuccess');
  await action();
  await rest(6000);
  expect(openedPages()).toMatchObject(pages);
  expect({...inFront(), apptype: apptype()}).toEqual({route, apptype: 'PRM'});
  expect(store.getState().fetchCustomBottomSheet).toBe(false);
});
