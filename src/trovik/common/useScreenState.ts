import {useRef, useState} from 'react';

/**
 * A screen's state for rendering, a function that changes it, and one that returns the newest state: after a wait, or
 * right after a change, the rendered state is out of date. Handlers that only use these functions stay the same between
 * renders.
 */
export function useScreenState<State extends object>(first: State) {
  const [drawn, draw] = useState(first);
  const newest = useRef(drawn);
  const latest = () => newest.current;
  const change = (changes: Partial<State>) => {
    newest.current = {...newest.current, ...changes};
    draw(newest.current);
  };
  return [drawn, change, latest] as const;
}
