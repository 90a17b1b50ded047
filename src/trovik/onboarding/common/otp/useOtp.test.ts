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

test.each<[string, sent: number, OtpRules['limit'], takesPress: boolean, told: boolean]>([
  ['a limit that a popup tells', 3, {sends: 3, link: 'popup'}, true, true],
  ['a limit that disables the link', 3, {sends: 3, link: 'disabled'}, false, false],
  ['a limit that hides the link', 3, {sends: 3, link: 'hidden'}, false, false],
  ['no limit', 4, undefined, true, false],
])('with %s, four taps send %i', async (_, sent, limit, takesPress, told) => {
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
