// The store of the field-force app. It imports no screen, so anything may import it.

import {configureStore} from '@reduxjs/toolkit';
import {useSelector} from 'react-redux';
import type {key} from './key';
import {AppReducer, actions, type FieldAppState} from './state';

export const store = configureStore({
  reducer: AppReducer,
  // Popups keep callbacks in the state, and sheets keep elements.
  middleware: defaults => defaults({serializableCheck: false, immutableCheck: false}),
});

type Dispatch = {[Name in keyof typeof actions]: (...value: Parameters<(typeof actions)[Name]>) => void};

/** Changes one key of the state: `dispatch.saveUserDetails(profile)`. */
export const dispatch = Object.fromEntries(
  Object.entries(actions).map(([name, create]) => [
    name,
    (value: never) => void store.dispatch(create(value)),
  ]),
) as Dispatch;

/** Resets all keys of these areas to their initial values. */
export function resetAreas(...areas: Record<string, ReturnType<typeof key>>[]): void {
  for (const {type, field, initial} of areas.flatMap(Object.values)) store.dispatch({type, [field]: initial});
}

/** Reads one key of the state. The component is rendered again when that key changes. */
export const useAppState = <Key extends keyof FieldAppState>(key: Key): FieldAppState[Key] =>
  useSelector((state: FieldAppState) => state[key]);
