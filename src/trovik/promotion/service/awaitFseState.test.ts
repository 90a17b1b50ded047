import {onErrorHandler} from '@/trovik/core/overlays/onErrorHandler';
import {setLocation} from '@/trovik/core/phone/positionHolder';
import type {FseAppState} from '@/trovik/core/state/areas/promotion';
import {dispatch} from '@/trovik/core/state/store';
import {MessageConst} from '@/trovik/texts/MessageConst';
import {answerNext} from '~sandbox/testing/network';
import {isLoaderOn} from '~sandbox/testing/shown';
import {awaitFseState, newPace} from './awaitFseState';

jest.useFakeTimers();
beforeEach(() => setLocation({latitude: 28.6139, longitude: 77.209}));

async function wait(states: FseAppState[], pace = newPace()) {
  const sent = answerNext(...states.map(data => ({data})));
  const began = Date.now();
  const waiting = awaitFseState({
    target: '7009',
    checks: state => [state.cbscspSaveResponse, state.finalSubmitStatusResponse],
    pace,
    signal: new AbortController().signal,
  }).then(ending => ({...ending, reads: sent.length, seconds: Math.round((Date.now() - began) / 1000)}));
  await jest.advanceTimersByTimeAsync(61_000);
  return waiting;
}

const passed = {status: 'SUCCESS'};
const failed = (message: string, status = 'FAILED') => ({status, message});
const checked = (first: FseAppState['cbscspSaveResponse'], second?: FseAppState['cbscspSaveResponse']) => ({
  appState: '7008',
  cbscspSaveResponse: first,
  finalSubmitStatusResponse: second,
});
const times = (count: number, state: FseAppState) => Array<FseAppState>(count).fill(state);
const registered = {appState: '7009'};
const unreachable = MessageConst.SERVER_CONNECTION_FAILURE;

test.each<[string, FseAppState[], object]>([
  [
    'the target counts even if checks have failed',
    [{...checked(failed('A'), failed('B')), ...registered}],
    {end: 'reached', seconds: 0},
  ],
  [
    'passed checks do not end the wait',
    [{}, checked(passed, passed), registered],
    {end: 'reached', seconds: 2},
  ],
  ['the first failed check is told', [checked(failed('A'), failed('B'))], {end: 'failedCheck', message: 'A'}],
  [
    'a failure waits for the other check',
    [checked(null, failed('B')), checked(passed, failed('B'))],
    {end: 'failedCheck', message: 'B', reads: 2},
  ],
  ['an empty status has failed', [checked(failed('A', ''), passed)], {end: 'failedCheck', message: 'A'}],
  [
    'no decision',
    times(21, {appState: '7009.0'}),
    {end: 'gaveUp', message: unreachable, reads: 20, seconds: 38},
  ],
  ['giving up tells the last failure', times(20, checked(failed('A'))), {end: 'gaveUp', message: 'A'}],
  ['but not one of empty status', times(20, checked(failed('A', ''))), {end: 'gaveUp', message: unreachable}],
  ['a lost read', [{}], {end: 'lost', message: 'Something went wrong!', reads: 2}],
])('%s', async (_, states, ending) => {
  expect(await wait(states)).toMatchObject(ending);
});

test('a popup of other work uncovers the screen only until it is closed', async () => {
  answerNext(...times(4, {}).map(data => ({data})), {data: registered});
  const waiting = awaitFseState({target: '7009', signal: new AbortController().signal});
  await jest.advanceTimersByTimeAsync(500);
  onErrorHandler({message2: 'Other work has failed'});
  await jest.advanceTimersByTimeAsync(1000);
  expect(isLoaderOn()).toBe(false);
  dispatch.showError(false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(isLoaderOn()).toBe(true);
  await jest.advanceTimersByTimeAsync(3000);
  expect((await waiting).end).toBe('reached');
  expect(isLoaderOn()).toBe(false);
});

test.each([
  [10, 38],
  [11, 60],
])('after %i useless reads, a wait with the same pace ends after %i seconds', async (useless, seconds) => {
  const pace = newPace();
  await wait([...times(useless, {}), registered], pace);
  expect(await wait(times(20, {}), pace)).toMatchObject({end: 'gaveUp', reads: 20, seconds});
});
