import {findMisfit, kindOf, type Method, specOf} from './specs';

// biome-ignore lint/suspicious/noExplicitAny: the arguments are checked against the module's own spec.
export type Answer = (...args: any[]) => unknown;

/**
 * What native modules answer, by module and method. If a module has a codegen spec, a method that gives nothing back
 * needs no entry, and the promise of any other is made from its plain answer. `null` is a module that is missing.
 */
export type NativeAnswers = Record<string, Record<string, Answer> | null>;

interface Callbacks {
  /** Reports a fault. Throwing it isn't enough, since the app may catch it. */
  report(fault: Error): void;
  /** Runs something that a phone does natively, and leaves it out of the script's work. */
  natively<Result>(work: () => Result): Result;
}

/** The native modules of a phone. If a module has a codegen spec, each call is checked against it. */
export function nativeModules(answers: NativeAnswers, {report, natively}: Callbacks) {
  function refuse(why: string): never {
    const fault = new Error(why);
    report(fault);
    throw fault;
  }

  function call(name: string, method: Method, answer: Answer | undefined, args: unknown[]) {
    const misfit = findMisfit(method, args);
    if (misfit) refuse(`${name} ${misfit}`);
    const gives = kindOf(method.returnTypeAnnotation);
    if (!answer && gives !== 'nothing' && gives !== 'empty promise') {
      refuse(`${name} has no answer in sandbox/android/answers`);
    }
    return gives?.endsWith('promise') ? (async () => answer?.(...args))() : answer?.(...args);
  }

  function make(module: string) {
    const spec = specOf(module);
    const known = answers[module];
    if (known === null) return null;
    const constants = known?.getConstants?.() as object | undefined;
    if (!spec) return known && {...known, ...constants};
    const made: Record<string, Answer> = {getConstants: () => ({})};
    for (const event of spec.events) made[event] = () => ({remove: () => undefined});
    for (const [name, method] of Object.entries(spec.methods)) {
      made[name] = (...args) =>
        natively(() => call(`${module}.${name}`, method, answers[module]?.[name], args));
    }
    return {...made, ...constants};
  }

  return new Proxy({} as Record<string, unknown>, {
    get(modules, name: string) {
      if (!(name in modules)) modules[name] = natively(() => make(name));
      return modules[name];
    },
  });
}
