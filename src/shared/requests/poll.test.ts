import {poll} from './poll';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const rules = {
  decide: (reply: string) => (reply === 'pending' ? undefined : reply),
  limit: 3,
  giveUp: (last: string) => `gave up on ${last}`,
  pause: (replies: number) => replies * 1000,
};

/** Runs a poll against a service that answers one after the other; tells at which second it was asked. */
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
  ['a later one does', ['pending', 'pending', 'done'], {}, [0, 1, 3], ['done', 3]],
  ['none does', ['pending', 'pending', 'pending'], {}, [0, 1, 3], ['gave up on pending', 3]],
  [
    'none does, with a last pause',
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

test('ends with its owner, whether it is waiting for time or for a reply', async () => {
  for (const read of [async () => 'pending', () => new Promise<string>(() => undefined)]) {
    const owner = new AbortController();
    const result = poll({...rules, read, signal: owner.signal});
    await jest.advanceTimersByTimeAsync(500);
    owner.abort();
    expect(await result).toBeUndefined();
  }
});
