import {useState} from 'react';
import {createCell, useCell} from '../cell';

/**
 * A screen's state for rendering, a function that changes it, and one that returns the newest state: after a wait, or
 * right after a change, the rendered state is out of date. Both functions stay the same between renders.
 */
export function useScreenState<State extends object>(first: State) {
  const [cell] = useState(() => createCell(first));
  return [useCell(cell), cell.update, cell.get] as const;
}
