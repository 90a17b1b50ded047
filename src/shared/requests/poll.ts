// Asks again and again, until a reply decides something.

interface Poll<Reply, Result> {
  /** One request. Without a reply the poll ends without a result: the user has been told why. */
  read: () => Promise<Reply | undefined>;
  /** What a reply leads to; nothing lets the poll go on. */
  decide: (reply: Reply) => Result | undefined;
  /** How many replies to hear, and what the last leads to when it decides nothing either. */
  limit: number;
  giveUp: (last: Reply) => Result;
  /** Milliseconds to wait before the first request. */
  firstPause?: number;
  /** Milliseconds to wait after a reply, by how many there were. */
  pause: (replies: number) => number;
  /** Waits once more before it gives up. */
  pausesAtLimit?: boolean;
  /** Given by those whose polls share one count. */
  count?: {replies: number};
  /** That of whoever the result is for: when it ends, the poll does too, at once and without a result. */
  signal?: AbortSignal;
}

export async function poll<Reply, Result>({
  read,
  decide,
  limit,
  giveUp,
  firstPause = 0,
  pause,
  pausesAtLimit = false,
  count = {replies: 0},
  signal,
}: Poll<Reply, Result>): Promise<Result | undefined> {
  const gone = new Promise<undefined>(resolve => signal?.addEventListener('abort', () => resolve(undefined)));
  const sleep = (ms: number) =>
    new Promise(resolve => {
      const timer = setTimeout(resolve, ms);
      void gone.then(() => clearTimeout(timer));
    });

  if (firstPause > 0) await Promise.race([sleep(firstPause), gone]);
  while (!signal?.aborted) {
    const reply = await Promise.race([read(), gone]);
    if (reply === undefined) return undefined;
    const result = decide(reply);
    if (result !== undefined) return result;

    count.replies += 1;
    const isLast = count.replies >= limit;
    if (!isLast || pausesAtLimit) await Promise.race([sleep(pause(count.replies)), gone]);
    if (isLast && !signal?.aborted) return giveUp(reply);
  }
  return undefined;
}
