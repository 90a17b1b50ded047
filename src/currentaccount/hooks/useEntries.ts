import {useState} from 'react';

/** What an entry must match or fulfil, and the message if it doesn't. */
export type Rule<Name extends string = string> = readonly [
  condition: RegExp | ((text: string, values: Record<Name, string>) => boolean),
  message: string,
];

/** The rules of each field. Only the first that fails shows its message. */
export type Rules<Name extends string> = Partial<Record<Name, readonly Rule<Name>[]>>;

/** The properties of a `CustomTextInput` for a passcode or a one-time code. */
export const codeField = {secureTextEntry: true, keyboardType: 'number-pad', maxLength: 4} as const;

/** The properties of a `CustomTextInput` for an amount. */
export const amountField = {keyboardType: 'number-pad', maxLength: 30} as const;

/** The texts of a form and the message under each. Typing clears a field's message. */
export function useEntries<Name extends string>(initial: Record<Name, string>) {
  const [values, setValues] = useState(initial);
  const [errors, setErrors] = useState<Partial<Record<string, string>>>({});

  const setError = (name: Name, message?: string) => setErrors(now => ({...now, [name]: message}));

  function change(name: Name, text: string) {
    setValues(now => ({...now, [name]: text}));
    setError(name);
  }

  /** Tests every field that has rules, and tells whether all have passed. */
  function check(rules: Rules<Name>): boolean {
    const faults = (Object.keys(rules) as Name[]).flatMap(name => {
      const broken = rules[name]?.find(([condition]) =>
        typeof condition === 'function' ? !condition(values[name], values) : !condition.test(values[name]),
      );
      return broken ? [[name, broken[1]]] : [];
    });
    setErrors(Object.fromEntries(faults));
    return faults.length === 0;
  }

  return {
    values,
    change,
    check,
    setError,
    clear() {
      setValues(initial);
      setErrors({});
    },
    /** The properties for the `CustomTextInput` of that name. */
    field: (name: Name) => ({
      text: values[name],
      error: errors[name],
      onChange: (text: string) => change(name, text),
    }),
  };
}
