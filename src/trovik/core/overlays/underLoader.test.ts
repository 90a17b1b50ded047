import {answerNext} from '~sandbox/testing/network';
import {isLoaderOn, popup} from '~sandbox/testing/shown';
import {callUnderLoader} from '../requests/callUnderLoader';
import {endSession} from '../session';
import {dispatch, store} from '../state/store';
import {underLoader} from './underLoader';

test.each<[string, (life: AbortController) => void]>([
  ['it was stopped', life => life.abort()],
  ['its user has gone', endSession],
])('work that fails after %s changes neither loader nor popup', async (_, end) => {
  const life = new AbortController();
  const work = async () => {
    end(life);
    dispatch.toggleLoader(true);
    throw new Error('late');
  };
  await underLoader(work, life.signal);
  expect([store.getState().toggleLoader, popup()]).toEqual([true, undefined]);
});

test('the loader stays on from the end of the work to the end of a call that has waited for it', async () => {
  answerNext({}, {});
  const call = (whenIdle: string) =>
    callUnderLoader({url: 'https://services.example/any', payload: {}, whenIdle, read: () => true});
  const work = underLoader(() => call('work'));
  const waiting = call('waiting');
  await work;
  expect(isLoaderOn()).toBe(true);
  await waiting;
  expect(isLoaderOn()).toBe(false);
});
