// A form's values and errors. They are kept outside the screen, so that a key press rerenders one field, not the whole
// form.
import {useState, useSyncExternalStore} from 'react';
import {createCell} from '@/shared/cell';

/** A place that can show an error: a field, or one that has no value in the form. */
type Slot<Values> = (keyof Values & string) | (string & {});

export type Check<Values> = [slot: Slot<Values>, fails: (values: Values) => boolean, message: string];

export type Form<Values> = ReturnType<typeof createForm<Values>>;

type Errors = Partial<Record<string, string>>;

function createForm<Values>(initial: Values) {
  const {get, update, subscribe} = createCell<{values: Values; errors: Errors}>({
    values: initial,
    errors: {},
  });
  const entered = new Set<string>();

  const values = () => get().values;
  const change = (fields: Partial<Values>, errors = get().errors) =>
    update({values: {...values(), ...fields}, errors});

  function enter(fields: Partial<Values>, errors: Errors) {
    for (const name of Object.keys(fields)) entered.add(name);
    change(fields, errors);
  }

  function show(failed: Check<Values>[]): boolean {
    change({}, Object.fromEntries(failed.map(([slot, , message]) => [slot, message])));
    return failed.length === 0;
  }

  return {
    /** For event handlers. A component reads with `useValue`, which rerenders it. */
    values,
    errorAt: (slot: Slot<Values>) => get().errors[slot],

    /** For what the user enters. It clears all errors. */
    edit: (fields: Partial<Values>) => enter(fields, {}),
    /** Like `edit`, but it clears only the errors of these fields. */
    correct: (fields: Partial<Values>) =>
      enter(fields, Object.fromEntries(Object.entries(get().errors).filter(([slot]) => !(slot in fields)))),
    /** For what a reply brings. The errors stay, and so do all other fields. */
    fill: (fields: Partial<Values>) => change(fields),
    /**
     * For a record that the bank has saved. It may come late: fields that the user has already edited stay. The fields
     * in `together` belong to each other: if the user has edited one of them, all of them stay.
     */
    restore(saved: Partial<Values>, together: readonly (keyof Values & string)[] = []) {
      const kept = new Set([...entered, ...(together.some(name => entered.has(name)) ? together : [])]);
      const fields = Object.entries(saved).filter(([name]) => !kept.has(name));
      change(Object.fromEntries(fields) as Partial<Values>);
    },
    fail: (slot: Slot<Values>, message: string) => change({}, {[slot]: message}),
    /** Like `fail`, but the other errors stay. */
    failToo: (slot: Slot<Values>, message: string) => change({}, {...get().errors, [slot]: message}),
    clearError: () => change({}, {}),

    /** Runs the checks in order; the first that fails shows its message. */
    passes: (checks: readonly Check<Values>[]) => {
      const first = checks.find(([, fails]) => fails(values()));
      return show(first ? [first] : []);
    },
    /** Runs every check. If several fail at one field, it shows the message of the last one. */
    passesAll: (checks: readonly Check<Values>[]) => show(checks.filter(([, fails]) => fails(values()))),

    subscribe,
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

/** Takes the fields of `blank`, which are texts and flags, from a saved record. Missing ones become empty or false. */
export function fromSaved<Values extends object>(blank: Values, saved: Saved<Values>): Values {
  const fields = Object.entries(blank).map(([name, empty]) => {
    const value = saved[name as keyof Values];
    return [name, typeof empty === 'boolean' ? value === true : String(value ?? '')];
  });
  return Object.fromEntries(fields);
}
