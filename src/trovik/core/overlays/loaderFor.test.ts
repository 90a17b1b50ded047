import {endSession} from '../session';
import {dispatch, store} from '../state/store';
import {loaderFor} from './loaderFor';

const newLoader = () => loaderFor(new AbortController().signal);

test.each<[string, (loader: ReturnType<typeof loaderFor>) => void]>([
  ['its own is hidden', loader => loader.hide()],
  ['other work has shown one', () => newLoader().show()],
  ['its user has gone', endSession],
])('work leaves the loader of others alone after %s', (_, happens) => {
  const loader = newLoader();
  loader.show();
  happens(loader);
  dispatch.toggleLoader(true);
  loader.hide();
  expect(store.getState().toggleLoader).toBe(true);
});
