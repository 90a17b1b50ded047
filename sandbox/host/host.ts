// The simulated host app: provides its native modules, and is controlled through `window.host`.
import {DeviceEventEmitter, NativeModules} from 'react-native';
import {answer, answerOf, calls, forget, respond, silence} from './answers';
import {emit} from './modules/captures';
import {constants, operations} from './operations';
import {signatures} from './signatures';

type Callback = (value: unknown) => void;

/** The kinds of the arguments that a signature wants: "number", "boolean", "record", "text" or "callback". */
const kindsIn = (names: string) =>
  names
    .replace(/\{.*?\}/g, 'record')
    .split(', ')
    .filter(Boolean)
    .map(argument => {
      const [name, type = 'text'] = argument.split(': ');
      return /callback$/i.test(name) ? 'callback' : type;
    });

function kindOf(argument: unknown): string | undefined {
  if (argument === null || argument === undefined) return undefined;
  const kinds: Record<string, string> = {function: 'callback', object: 'record', string: 'text'};
  return kinds[typeof argument] ?? typeof argument;
}

/** React Native lets a text or a record be missing, but nothing else. */
const fits = (argument: unknown, kind: string) =>
  kindOf(argument) === kind || (kindOf(argument) === undefined && ['text', 'record'].includes(kind));

/** Makes a method as React Native gives it to the app: its answer comes through a callback or a promise, or at once. */
function method(name: string, signature: string, usual: unknown) {
  const [, names, gives] = /^\((.*)\)(?:: (\w+).*)?$/.exec(signature) ?? [];
  const wanted = kindsIn(names);

  return (...all: unknown[]) => {
    if (all.length !== wanted.length || !all.every((argument, at) => fits(argument, wanted[at]))) {
      throw new Error(`${name}${signature} was called with (${all.map(kindOf).join(', ')})`);
    }

    const args = all.filter(arg => typeof arg !== 'function');
    if (gives === 'value') return respond(name, args, usual);
    if (gives === 'promise') return (async () => respond(name, args, usual))();
    const [success, failure] = all.filter(arg => typeof arg === 'function') as (Callback | undefined)[];
    const fail = failure && ((reason: unknown) => failure(reason instanceof Error ? reason.message : reason));
    try {
      const answered = respond(name, args, usual);
      if (success) void Promise.resolve(answered).then(success, fail);
    } catch (reason) {
      if (!fail) throw reason;
      fail(reason);
    }
  };
}

/** Gives the app a further method of a native module, or replaces one. */
export function addMethod(name: string, signature: string, usual?: unknown): void {
  const [module, operation] = name.split('.');
  NativeModules[module] = {...NativeModules[module], [operation]: method(name, signature, usual)};
}

export function installModules(): void {
  Object.assign(NativeModules, structuredClone(constants));
  for (const [name, usual] of Object.entries(operations)) {
    addMethod(name, signatures[name as keyof typeof operations], usual);
  }
}

/** Whether the app listens to this device event. */
export const isHeard = (name: string): boolean => DeviceEventEmitter.listenerCount(name) > 0;

export const host = {
  answer,
  answerOf,
  silence,
  forget,
  calls,
  /** Sends the app a device event; "hardwareBackPress" is the phone's back key. */
  emit,
};
