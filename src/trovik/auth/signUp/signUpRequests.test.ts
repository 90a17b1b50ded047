import {setLocation} from '@/trovik/core/phone/positionHolder';
import {dispatch} from '@/trovik/core/state/store';
import {AGENTS} from '~sandbox/bank/numbers';
import {fetchIdentityPerAppId} from './signUpRequests';

const check = (status: string, message = '') => ({status, message});

test('counts the requests for the state over all attempts, and keeps the longer pause', async () => {
  jest.useFakeTimers();
  setLocation({latitude: 28.6139, longitude: 77.209});
  dispatch.saveOnboardData({onboardingMobileNo: AGENTS.notSignedUp, appId: 'application-1'});
  const state = {
    verifyOtpResponse: check('PENDING', 'Still looking at the OTP.'),
    prmWhiteListResponse: check('SUCCESS'),
    dedupeConsumerResponses: {
      PRM_MOB_DEDUPE: check('SUCCESS'),
      RET_PRM_MOB_DEDUPE: check('PENDING', 'Still looking for the number.'),
    },
  };
  let reads: number[] = [];
  globalThis.fetch = (async (url: string) => {
    if (url.endsWith('/state/phone')) reads.push(Date.now());
    return {status: 200, text: async () => JSON.stringify({data: state})};
  }) as never;
  const owner = () => new AbortController();
  const pauses = () => reads.slice(1).map((read, index) => (read - reads[index]) / 1000);

  const first = fetchIdentityPerAppId('Agent@456', owner().signal, {});
  await jest.runAllTimersAsync();
  expect(await first).toEqual({end: 'error', message: 'Still looking for the number.'});
  expect(pauses()).toEqual([...Array(11).fill(1), ...Array(28).fill(3)]);

  reads = [];
  const left = owner();
  const second = fetchIdentityPerAppId('Agent@456', left.signal, {});
  await jest.advanceTimersByTimeAsync(43_500);
  left.abort();
  expect(await second).toBeUndefined();
  expect(reads).toHaveLength(15);

  reads = [];
  const third = fetchIdentityPerAppId('Agent@456', owner().signal, {});
  await jest.runAllTimersAsync();
  expect(await third).toMatchObject({end: 'error'});
  expect(pauses()).toEqual(Array(24).fill(3));
});
