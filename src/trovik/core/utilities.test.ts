import {calls} from '../../../sandbox/answers';
import {growthColor, obsColorCode} from './figures';
import {filterNSortFormIcons} from './formIcons';
import {store} from './store';
import {logFirebaseEvent} from './track';

const tick = () => new Promise(resolve => setTimeout(resolve));

test.each([
  ['Daily Visit', 'TVK_C_TM_DAILY_VISIT_BUTTON'],
  ['Merchant Onboarding Pending Tasks', 'TVK_C_TM_MERCHANT_ONBOARDING_PEND_BUTTON'],
  ['Merchant onboarding done today', 'TVK_C_TM_MERCHANT_ONBOARDING_DONE_BUTTON'],
  ['_ _', undefined],
])('the event named after "%s"', async (text, name) => {
  logFirebaseEvent(text);
  await tick();
  expect(calls.find(call => call.name === 'device.event')?.args[0]).toBe(name);
});

test('figures with units are compared by their amounts', () => {
  const neutral = obsColorCode(1, null);
  expect(obsColorCode('12K', 12000)).toBe(neutral);
  expect(obsColorCode('1.5Cr', '2L')).not.toBe(obsColorCode('2L', '1.5Cr'));
  expect(growthColor('-')).toBe(growthColor('0%'));
});

test('form links are sorted by number, and emptied without a configuration', () => {
  const form = (displayOrder: string, screenType = 'HOMESCREEN') => ({
    screenType,
    displayOrder,
    name: '',
    link: '',
    iconURL: '',
  });
  filterNSortFormIcons({formIconList: [form('10'), form('2'), form('1', 'CHECKIN')]});
  expect(store.getState().homeScrenFormData.map(({displayOrder}) => displayOrder)).toEqual(['2', '10']);
  expect(store.getState().checkinFormData).toHaveLength(1);
  filterNSortFormIcons();
  expect(store.getState().homeScrenFormData).toEqual([]);
});
