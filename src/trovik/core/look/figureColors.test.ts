import {growthColor, obsColorCode} from './figureColors';

test('figures with units are compared by their amounts', () => {
  const neutral = obsColorCode(1, null);
  expect(obsColorCode('12K', 12000)).toBe(neutral);
  expect(obsColorCode('1,05,000', '95,000')).toBe(obsColorCode(2, 1));
  expect(obsColorCode('1.5Cr', '2L')).not.toBe(obsColorCode('2L', '1.5Cr'));
  for (const flat of ['-', 0]) expect(growthColor(flat)).toBe(growthColor('0%'));
});
