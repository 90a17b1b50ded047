/*
 * Looks up real codegen specs by module name and checks that argument lists give the exact misfit
 * text, or undefined when the call fits.
 */
import {findMisfit, type Spec, specOf} from './specs';

const callback = () => undefined;

// An explicit `undefined` counts as an argument: `[undefined]` has the one that `getCurrentState`
// takes, while `[]` has none.
test.each([
  ['RNCGeolocation.getCurrentPosition', [{}, callback, callback], undefined],
  ['RNCGeolocation.getCurrentPosition', [{}, callback], 'takes 3 arguments, not 2'],
  ['RNCGeolocation.getCurrentPosition', [callback, callback, {}], 'wants object for "options", not function'],
  ['RNCNetInfo.getCurrentState', [undefined], undefined],
  ['RNCNetInfo.getCurrentState', [], 'takes 1 arguments, not 0'],
  ['ToastAndroid.show', ['Saved', '1'], 'wants number for "duration", not string'],
  ['ToastAndroid.show', [null, 1], 'wants string for "message", not null'],
])('%s with %j', (name, args, misfit) => {
  const [module, method] = name.split('.');
  expect(findMisfit((specOf(module) as Spec).methods[method], args)).toBe(misfit);
});
