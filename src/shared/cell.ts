import {useSyncExternalStore} from 'react';

/** State that is rendered, and that a handler can also read at once: a second press may come before the next render. */
export interface Cell<State> {
  get(): State;
  update(change: Partial<State>): void;
  subscribe(listener: () => void): () => void;
}

export function createCell<State extends object>(first: State): Cell<State> {
  let state = first;
  const listeners = new Set<() => void>();
  return {
    get: () => state,
    update(change) {
      state = {...state, ...change};
      for (const listener of listeners) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export const useCell = <State>(cell: Cell<State>) => useSyncExternalStore(cell.subscribe, cell.get);
