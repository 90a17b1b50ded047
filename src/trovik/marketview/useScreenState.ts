import {useRef, useState} from 'react';

/**
 * A screen's record, for drawing, with `now` for steps that go on after a wait or right after a change. Handlers that
 * read it by `now` stay the same from one drawing to the next.
 */
export function useScreenState<State extends object>(first: State) {
  const [drawn, draw] = useState(first);
  const latest = useRef(drawn);
  const now = () => latest.current;
  const change = (changes: Partial<State>) => {
    latest.current = {...latest.current, ...changes};
    draw(latest.current);
  };
  return [drawn, change, now] as const;
}
