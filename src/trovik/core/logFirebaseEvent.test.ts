import {calls} from '~sandbox/host/answers';
import {logFirebaseEvent} from './logFirebaseEvent';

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
