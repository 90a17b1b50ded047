import {popup} from '~sandbox/testing/shown';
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
