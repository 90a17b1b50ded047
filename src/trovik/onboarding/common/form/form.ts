// The values of a form and its errors, kept outside the screen: a key press redraws its field, not the form.
import {useState, useSyncExternalStore} from 'react';

/** Where an error shows: under a field, or at a place that has no value in the form. */
type Slot<Values> = (keyof Values & string) | (string & {});

export type Check<Values> = [slot: Slot<Values>, fails: (values: Values) => boolean, message: string];

export type Form<Values> = ReturnType<typeof createForm<Values>>;

type Errors = Partial<Record<string, string>>;

function createForm<Values>(initial: Values) {
  let values = initial;
  let errors: Errors = {};
  const entered = new Set<string>();
  const listeners = new Set<() => void>();

  function change(fields: Partial<Values>, nextErrors: Errors) {
    values = {...values, ...fields};
    errors = nextErrors;
    for (const listener of listeners) listener();
  }

  function enter(fields: Partial<Values>, nextErrors: Errors) {
    for (const name of Object.keys(fields)) entered.add(name);
    change(fields, nextErrors);
  }

  function show(failed: Check<Values>[]): boolean {
    change({}, Object.fromEntries(failed.map(([slot, , message]) => [slot, message])));
    return failed.length === 0;
  }

  return {
    /** For handlers. While drawing, read with `useValue`. */
    values: () => values,
    errorAt: (slot: Slot<Values>) => errors[slot],

    /** What the user does: it takes the error away. */
    edit: (fields: Partial<Values>) => enter(fields, {}),
    /** The same where each field has an error of its own: those of the other fields stay. */
    correct: (fields: Partial<Values>) =>
      enter(fields, Object.fromEntries(Object.entries(errors).filter(([slot]) => !(slot in fields)))),
    /** What a reply brings: the error stays, and so does all that it doesn't name. */
    fill: (fields: Partial<Values>) => change(fields, errors),
    /**
     * What the bank has saved, however late it comes: fields that the user has edited by then stay. Of those that only
     * make sense `together` none is taken over once one has been edited.
     */
    restore(saved: Partial<Values>, together: readonly (keyof Values & string)[] = []) {
      const kept = new Set([...entered, ...(together.some(name => entered.has(name)) ? together : [])]);
      const fields = Object.entries(saved).filter(([name]) => !kept.has(name));
      change(Object.fromEntries(fields) as Partial<Values>, errors);
    },
    fail: (slot: Slot<Values>, message: string) => change({}, {[slot]: message}),
    /** Like `fail`, beside the errors that show. */
    failToo: (slot: Slot<Values>, message: string) => change({}, {...errors, [slot]: message}),
    clearError: () => change({}, {}),

    /** Runs the checks in order; the first that fails shows its message. */
    passes: (checks: readonly Check<Values>[]) => {
      const first = checks.find(([, fails]) => fails(values));
      return show(first ? [first] : []);
    },
    /** Runs every check; each field shows the message of its last that fails. */
    passesAll: (checks: readonly Check<Values>[]) => show(checks.filter(([, fails]) => fails(values))),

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
