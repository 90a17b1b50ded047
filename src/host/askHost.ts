import {settings} from '@/settings';

/** What is promised, or a rejection with `otherwise` once the time is up; what comes later is ignored. */
export function withLimit<Value>(
  promised: Promise<Value>,
  limit: number,
  otherwise: unknown,
): Promise<Value> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(otherwise), limit);
    promised.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

type Call<Answer> = (answer: (value: Answer) => void, fail: (reason: unknown) => void) => void;

/** Calls an operation of the host that answers through callbacks, and waits for its one answer. */
export const askHost = <Answer>(call: Call<Answer>): Promise<Answer> =>
  withLimit(askUser(call), settings.limits.hostCall, new Error('The host did not answer'));

/** The same for an operation that the user is busy with, in another app for instance: it takes what it takes. */
export const askUser = <Answer>(call: Call<Answer>): Promise<Answer> => new Promise(call);

/** For an operation that wants a callback but tells nothing through it. */
export const ignored = (): void => undefined;

/**
 * Calls an operation that takes a callback in one host and none in another. React Native throws at a wrong number of
 * arguments before the host hears of the call.
 */
export function withOrWithout<Callback, Answer>(
  call: (...callback: Callback[]) => Answer,
  callback: Callback,
): Answer {
  try {
    return call(callback);
  } catch {
    return call();
  }
}
