import {act} from '@testing-library/react-native';
import {initiateAPICall} from '@/trovik/core/requests/initiateAPICall';
import {dispatch} from '@/trovik/core/state/store';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {PROMOTERS} from '~sandbox/bank/numbers';
import {ok} from '~sandbox/bank/reply';
import {expectUnreadable} from '~sandbox/testing/network';
import {openScreen} from '~sandbox/testing/openScreen';
import {sentTo} from '~sandbox/testing/requests';
import {isLoaderOn, popup} from '~sandbox/testing/shown';
import {pass, press, rest} from '~sandbox/testing/user';
import {oneAtATime} from './oneAtATime';

jest.useFakeTimers();

const UPGRADE = ['Upgrade to Distributor', 'Yes'];

async function go(presses: string[]) {
  for (const name of presses) {
    await press(name);
    await rest(300);
  }
}

test.each([
  ['/distUpgrade', PROMOTERS.becomingFse, UPGRADE, UPGRADE],
  ['/fseUpgradation', PROMOTERS.becomingFse, ['FSE Registration', 'Yes'], ['FSE Registration', 'Yes']],
  ['/fseUpgradationDone', PROMOTERS.beforeLastStep, ['FSE Registration'], ['Trellon Top-up']],
])('%s is sent once, even if other work switches off the loader', async (path, mobileNo, first, second) => {
  const replies = {'/slow': {...ok(), delay: 200}, [path]: {...ok({appId: '1'}), delay: 5000}};
  const bank = await openScreen('Dashboard', {mobileNo, replies});
  await rest(500);
  void initiateAPICall({url: 'https://services.example/slow', payload: {}});
  await go(first);
  act(() => void dispatch.toggleLoader(false));
  await go(second);
  expect(isLoaderOn()).toBe(true);
  await pass(50_000);
  expect(sentTo(bank, path)).toHaveLength(1);
  expect(isLoaderOn()).toBe(false);
});

test('a step that throws is told to the user, and can be started again', async () => {
  const step = jest.fn().mockRejectedValue(new Error('odd reply'));
  const run = oneAtATime(step);
  for (const times of [1, 2]) {
    dispatch.showError(false);
    expectUnreadable();
    await run();
    expect([step.mock.calls.length, popup()?.message2]).toEqual([times, MessageConst.API_TECHNICAL_ERROR]);
  }
});
