// Repeats a request until a reply decides how to go on.

interface Poll<Reply, Result> {
  /** Sends one request. If it returns nothing, the poll ends without a result: the user has been told why. */
  read: () => Promise<Reply | undefined>;
  /** The result that a reply leads to. If it returns nothing, the poll goes on. */
  decide: (reply: Reply) => Result | undefined;
  /** How many replies to wait for. If the last one decides nothing either, `giveUp` returns the result. */
  limit: number;
  giveUp: (last: Reply) => Result;
  /** Milliseconds to wait before the first request. */
  firstPause?: number;
  /** Milliseconds to wait after a reply, by the number of replies so far. */
  pause: (replies: number) => number;
  /** Waits once more before it gives up. */
  pausesAtLimit?: boolean;
  /** For several polls that share one count of replies. */
  count?: {replies: number};
  /** When it aborts, the poll ends at once, without a result. */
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
