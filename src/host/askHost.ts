import {settings} from '@/settings';

/** Returns what is promised, or rejects with `otherwise` after `limit` milliseconds. What comes later is ignored. */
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

/** The same without a time limit, for an operation that waits for the user, for instance in another app. */
export const askUser = <Answer>(call: Call<Answer>): Promise<Answer> => new Promise(call);

/** The callback for an operation that needs one but reports nothing through it. */
export const ignored = (): void => undefined;

/**
 * Calls an operation that takes a callback in some hosts and none in others. A wrong number of arguments makes React
 * Native throw before the host is called, so the second try can't do anything twice.
 */
export function withOptionalCallback<Callback, Answer>(
  call: (...callback: Callback[]) => Answer,
  callback: Callback,
): Answer {
  try {
    return call(callback);
  } catch {
    return call();
  }
}
