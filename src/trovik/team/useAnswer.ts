import {useEffect, useEffectEvent, useState} from 'react';

/**
 * The answer to the question on show, and never to another: a new question empties it at once and is asked, and what
 * comes for a former one is passed over. While there is no question, nothing is asked. Questions are plain data, and
 * the same if they read the same.
 */
export function useAnswer<Question extends object, Answer>(
  question: Question | undefined,
  ask: (question: Question, signal: AbortSignal) => Promise<Answer | undefined>,
): {answer?: Answer; hasFailed: boolean} {
  const wording = JSON.stringify(question);
  const [ending, setEnding] = useState<{wording: string; answer?: Answer}>();
  const askNow = useEffectEvent((signal: AbortSignal) => question && ask(question, signal));

  useEffect(() => {
    const asking = new AbortController();
    void askNow(asking.signal)?.then(answer => {
      if (!asking.signal.aborted) setEnding({wording, answer});
    });
    return () => {
      asking.abort();
      setEnding(undefined);
    };
  }, [wording]);

  if (!ending || ending.wording !== wording) return {hasFailed: false};
  return {answer: ending.answer, hasFailed: ending.answer === undefined};
}
