import {poll} from './poll';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const rules = {
  decide: (reply: string) => (reply === 'pending' ? undefined : reply),
  limit: 3,
  giveUp: (last: string) => `gave up on ${last}`,
  pause: (replies: number) => replies * 1000,
};

/** Runs a poll whose service gives these replies in turn. Returns the seconds at which it was asked, and the end. */
async function run(replies: string[], more: {pausesAtLimit?: boolean; count?: {replies: number}} = {}) {
  const start = Date.now();
  const seconds: number[] = [];
  const read = async () => {
    seconds.push((Date.now() - start) / 1000);
    return replies.shift();
  };
  const result = poll({...rules, ...more, read}).then(value => [value, (Date.now() - start) / 1000]);
  await jest.runAllTimersAsync();
  return {seconds, end: await result};
}

test.each([
  ['the first reply decides', ['done'], {}, [0], ['done', 0]],
  ['a later reply decides', ['pending', 'pending', 'done'], {}, [0, 1, 3], ['done', 3]],
  ['no reply decides', ['pending', 'pending', 'pending'], {}, [0, 1, 3], ['gave up on pending', 3]],
  [
    'no reply decides, with a last pause',
    ['pending', 'pending', 'pending'],
    {pausesAtLimit: true},
    [0, 1, 3],
    ['gave up on pending', 6],
  ],
  [
    'an earlier poll used up most of the count',
    ['pending'],
    {count: {replies: 2}},
    [0],
    ['gave up on pending', 0],
  ],
  ['a request fails', ['pending'], {}, [0, 1], [undefined, 1]],
])('%s', async (_, replies, more, seconds, end) => {
  expect(await run(replies, more)).toEqual({seconds, end});
});

test('ends when its signal aborts, during a pause or a request', async () => {
  for (const read of [async () => 'pending', () => new Promise<string>(() => undefined)]) {
    const owner = new AbortController();
    const result = poll({...rules, read, signal: owner.signal});
    await jest.advanceTimersByTimeAsync(500);
    owner.abort();
    expect(await result).toBeUndefined();
  }
});
