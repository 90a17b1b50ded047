import {isLoaderOn, popup} from '~sandbox/testing/shown';
import {endSession} from '../session';
import {underLoader} from './underLoader';

test.each<[string, (life: AbortController) => void]>([
  ['it was stopped', life => life.abort()],
  ['its user has gone', endSession],
])('work that fails after %s shows no popup, and leaves the loader of later work on', async (_, end) => {
  const life = new AbortController();
  const work = async () => {
    end(life);
    void underLoader(() => new Promise(() => {}));
    throw new Error('late');
  };
  await underLoader(work, life.signal);
  expect([isLoaderOn(), popup()]).toEqual([true, undefined]);
});
