import {act, renderHook} from '@testing-library/react-native';
import {resetTrovik} from '~sandbox/roots/trovik';
import {popup} from '~sandbox/testing/shown';
import {pass} from '~sandbox/testing/user';
import {type OtpRules, useOtp} from './useOtp';

jest.useFakeTimers();
beforeEach(resetTrovik);

const usual: OtpRules = {
  secondsToResend: 90,
  isFirstSent: false,
  counts: 'when sent',
  resendsInFirstSecond: true,
};

function open(rules: Partial<OtpRules>, goesOut = true) {
  const sendCode = jest.fn(async () => goesOut);
  const {result} = renderHook(() => useOtp({...usual, ...rules}, sendCode));
  return {result, sendCode, tap: () => act(() => result.current.send())};
}

test.each<[OtpRules['limit'], sent: number, takesPress: boolean, told: boolean]>([
  [{sends: 3, link: 'popup'}, 3, true, true],
  [{sends: 3, link: 'disabled'}, 3, false, false],
  [{sends: 3, link: 'hidden'}, 3, false, false],
  [undefined, 4, true, false],
])('with the limit %j, four taps send %i', async (limit, sent, takesPress, told) => {
  const {result, sendCode, tap} = open({limit});
  for (let taps = 0; taps < 4; taps++) {
    await tap();
    await pass(90_000);
  }
  expect(sendCode).toHaveBeenCalledTimes(sent);
  expect([result.current.takesPress, !!popup()]).toEqual([takesPress, told]);
});

test.each<[OtpRules['counts'], object]>([
  ['when sent', {sends: 0, left: 0}],
  ['at the tap', {sends: 1, left: 90}],
])('a failed send, if sends are counted "%s", leaves %j', async (counts, after) => {
  const {result, tap} = open({counts}, false);
  await tap();
  expect(result.current).toMatchObject(after);
});

test.each([
  [true, 0, 1],
  [true, 1000, 0],
  [false, 0, 0],
  [false, 90_000, 1],
])('`resendsInFirstSecond` %s: a tap after %i ms sends %i', async (resendsInFirstSecond, ms, sent) => {
  const {sendCode, tap} = open({isFirstSent: true, resendsInFirstSecond});
  await pass(ms);
  await tap();
  expect(sendCode).toHaveBeenCalledTimes(sent);
});
