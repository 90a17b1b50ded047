import {isLoaderOn} from '~sandbox/testing/shown';
import {closeFrame} from '../frameLife';
import {dispatch} from '../state/store';
import {type LoaderSwitch, loaderFor} from './loaderFor';
import {onErrorHandler} from './onErrorHandler';

const popup = () => onErrorHandler({message2: 'A notice'});

beforeEach(popup);

type Steps = (one: LoaderSwitch, other: LoaderSwitch, end: () => void) => (() => void)[];

test.each<[string, isOn: boolean, Steps]>([
  ['other work still shows it', true, (one, other) => [one.show, other.show, one.hide, one.hide]],
  ['all work has hidden it', false, (one, other) => [one.show, one.show, other.show, one.hide, other.hide]],
  ['work has ended that began before a popup', true, (one, other) => [one.show, popup, other.show, one.hide]],
  [
    'work goes on that began before a popup',
    false,
    (one, other) => [one.show, popup, other.show, other.hide],
  ],
  ['it was switched on by hand', true, one => [() => dispatch.toggleLoader(true), one.show, one.hide]],
  ["the work's life has ended", false, (one, _, end) => [one.show, end, one.show]],
  ['the host has closed the app', false, (_, other) => [other.show, closeFrame, other.show]],
])('when %s, the loader is on: %s', (_, isOn, steps) => {
  const life = new AbortController();
  for (const step of steps(loaderFor(life.signal), loaderFor(), () => life.abort())) step();
  expect(isLoaderOn()).toBe(isOn);
});
