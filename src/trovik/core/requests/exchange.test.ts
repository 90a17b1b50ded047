import {RequestTimeout} from '@/shared/requests/http';
import {answerNext} from '~sandbox/testing/network';
import {popup} from '~sandbox/testing/shown';
import {exchange} from './exchange';

const message = {url: 'https://services.example/anything', headers: {}};

test('gives its client every reply, whatever the status and the body', async () => {
  answerNext({httpStatus: 401, meta: {status: 1}}, 'Bad gateway');
  expect(await exchange(() => message)).toMatchObject({
    end: 'answered',
    status: 401,
    reply: {meta: {status: 1}},
  });
  expect(await exchange(() => message)).toEqual({end: 'answered', status: 200, text: 'Bad gateway'});
  expect(popup()).toBeUndefined();
});

test('waits as long as the request allows', async () => {
  jest.useFakeTimers();
  globalThis.fetch = (_, request) =>
    new Promise((_, reject) => request?.signal?.addEventListener('abort', reject));
  const began = Date.now();
  const asked = exchange(() => ({...message, limit: 120_000}));
  await jest.runAllTimersAsync();
  expect(await asked).toEqual({end: 'lost', failure: expect.any(RequestTimeout)});
  expect(Date.now() - began).toBe(120_000);
  jest.useRealTimers();
});
