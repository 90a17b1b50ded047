// The simulated host app: lends its native modules, and is steered through `window.host`.
import {DeviceEventEmitter, NativeModules} from 'react-native';
import {answer, answerOf, calls, forget, respond, silence} from './answers';
import {constants, immediate, operations} from './operations';

type Callback = (value: unknown) => void;

/** An operation as the app calls it: it answers through its callbacks, or with a promise if it has none. */
const operation =
  (name: string, usual: unknown) =>
  (...all: unknown[]) => {
    if (immediate.has(name)) return respond(name, all, usual);
    const [success, failure] = all.filter(arg => typeof arg === 'function') as (Callback | undefined)[];
    const fail = failure && ((reason: unknown) => failure(reason instanceof Error ? reason.message : reason));
    try {
      const args = all.filter(arg => typeof arg !== 'function');
      const answered = Promise.resolve(respond(name, args, usual));
      return success ? void answered.then(success, fail) : answered;
    } catch (reason) {
      if (!fail) throw reason;
      return fail(reason);
    }
  };

export function installModules(): void {
  const modules: Record<string, Record<string, unknown>> = structuredClone(constants);
  for (const [name, usual] of Object.entries(operations)) {
    const [module, method] = name.split('.');
    modules[module] = {...modules[module], [method]: operation(name, usual)};
  }
  Object.assign(NativeModules, modules);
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
  emit: (name: string, payload?: unknown): void => DeviceEventEmitter.emit(name, payload),
};
