// The values of a form and its one error, kept outside the screen: a key press redraws its field, not the form.
import {useState, useSyncExternalStore} from 'react';

/** Where an error shows: under a field, or at a place that has no value in the form. */
type Slot<Values> = (keyof Values & string) | (string & {});

export type Check<Values> = [slot: Slot<Values>, fails: (values: Values) => boolean, message: string];

export type Form<Values> = ReturnType<typeof createForm<Values>>;

function createForm<Values>(initial: Values) {
  let values = initial;
  let error: {slot: string; message: string} | undefined;
  const listeners = new Set<() => void>();

  function change(fields: Partial<Values>, nextError: typeof error) {
    values = {...values, ...fields};
    error = nextError;
    for (const listener of listeners) listener();
  }

  return {
    /** For handlers. While drawing, read with `useValue`. */
    values: () => values,
    errorAt: (slot: Slot<Values>) => (error?.slot === slot ? error.message : undefined),
    /** What the user does: it takes the error away. */
    edit: (fields: Partial<Values>) => change(fields, undefined),
    /** What a reply brings: the error stays, and so does all that it doesn't name. */
    fill: (fields: Partial<Values>) => change(fields, error),
    fail: (slot: Slot<Values>, message: string) => change({}, {slot, message}),
    clearError: () => change({}, undefined),
    /** Runs the checks in order; the first that fails shows its message. */
    passes(checks: readonly Check<Values>[]): boolean {
      const [slot, , message = ''] = checks.find(([, fails]) => fails(values)) ?? [];
      change({}, slot === undefined ? undefined : {slot, message});
      return slot === undefined;
    },
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export function useForm<Values>(initial: Values): Form<Values> {
  const [form] = useState(() => createForm(initial));
  return form;
}

export const useValue = <Values, Name extends keyof Values>(form: Form<Values>, name: Name) =>
  useSyncExternalStore(form.subscribe, () => form.values()[name]);

export const useError = <Values>(form: Form<Values>, slot: Slot<Values>) =>
  useSyncExternalStore(form.subscribe, () => form.errorAt(slot));

/** A record as the server keeps it: any of its fields may be missing or null, and a text may come as a number. */
export type Saved<Values> = {[Name in keyof Values]?: Values[Name] | number | null};

/** The fields of `blank`, which are texts and flags, as a saved record has them. */
export function fromSaved<Values extends object>(blank: Values, saved: Saved<Values>): Values {
  const fields = Object.entries(blank).map(([name, empty]) => {
    const value = saved[name as keyof Values];
    return [name, typeof empty === 'boolean' ? value === true : String(value ?? '')];
  });
  return Object.fromEntries(fields);
}
