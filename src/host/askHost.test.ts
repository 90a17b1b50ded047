import {settings} from '@/settings';
import {askHost, askUser} from './askHost';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const limit = settings.limits.hostCall;

test.each([
  ['answers with a failure', (_: unknown, fail: (reason: string) => void) => fail('no reader')],
  [
    'cannot be called',
    () => {
      throw 'no reader';
    },
  ],
])('rejects when the host %s', async (_, call) => {
  await expect(askHost(call)).rejects.toBe('no reader');
});

test('rejects after the limit when the host is silent, but not while the user is busy', async () => {
  const answerLate = (answer: (value: string) => void) => void setTimeout(() => answer('late'), limit + 1);
  const host = expect(askHost(answerLate)).rejects.toThrow('The host did not answer');
  const user = expect(askUser(answerLate)).resolves.toBe('late');
  await jest.advanceTimersByTimeAsync(limit + 1);
  await Promise.all([host, user]);
});
