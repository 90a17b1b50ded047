import {useEffect, useEffectEvent, useState} from 'react';

/**
 * Asks for the current query, and returns its answer. A new query removes the former answer at once, and a late answer
 * to a former query is ignored. Without a query nothing is asked. A query is plain data: two with the same JSON are the
 * same query.
 */
export function useAnswer<Query extends object, Answer>(
  query: Query | undefined,
  ask: (query: Query, signal: AbortSignal) => Promise<Answer | undefined>,
): {answer?: Answer; hasFailed: boolean} {
  const json = JSON.stringify(query);
  const [ending, setEnding] = useState<{json: string; answer?: Answer}>();
  const askNow = useEffectEvent((signal: AbortSignal) => query && ask(query, signal));

  useEffect(() => {
    const controller = new AbortController();
    void askNow(controller.signal)?.then(answer => {
      if (!controller.signal.aborted) setEnding({json, answer});
    });
    return () => {
      controller.abort();
      setEnding(undefined);
    };
  }, [json]);

  if (!ending || ending.json !== json) return {hasFailed: false};
  return {answer: ending.answer, hasFailed: ending.answer === undefined};
}
