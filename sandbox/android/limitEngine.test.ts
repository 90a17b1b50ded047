import vm from 'node:vm';
import {limitEngine} from './limitEngine';

test.each<[script: string, value: unknown, fault?: string]>([
  ['new Date(2026, 0, 31).getDate()', 31],
  ['new Date("2026", "0", "31").getDate()', 31],
  ['new Date() - Date.now() < 1000', true],
  ['new Date("2026-12-26 10:00").getHours()', 10],
  ['Date.parse("2026-12-26T10:00:00.000+05:30")', Date.UTC(2026, 11, 26, 4, 30)],
  ['Date.parse("no date")', Number.NaN],
  ['Date.parse("12 Dec 2026")', Number.NaN, '"12 Dec 2026"'],
  ['new Date("05-03-1990").getTime()', Number.NaN, '"05-03-1990"'],
  ['[].toSorted', undefined],
  ['typeof WebAssembly', 'undefined'],
  ['Intl.ListFormat', undefined],
  ['new RegExp("a", "u").test("a")', true],
  ['new RegExp("a", "v")', undefined, 'Invalid flags'],
])('on a phone, %s gives %s', (script, value, fault = '') => {
  const faults: unknown[] = [];
  const world = vm.createContext(vm.constants.DONT_CONTEXTIFY);
  limitEngine(world, reason => faults.push(reason));
  let given: unknown;
  try {
    given = vm.runInContext(script, world);
  } catch (reason) {
    faults.push(reason);
  }
  expect(given).toBe(value);
  expect(faults.map(String)).toEqual(fault ? [expect.stringContaining(fault)] : []);
});
