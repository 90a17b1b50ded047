// The clock of a simulated phone. Time passes only in `pass`, so a minute takes no longer than the work done in it.
import {setImmediate as promisesSettle} from 'node:timers/promises';

type Task = (...args: unknown[]) => unknown;

const FRAME = 16;

export function newClock(onFault: (reason: unknown) => void) {
  const began = Date.now();
  const tasks = new Map<number, {due: number; run(): void}>();
  let now = 0;
  let lastId = 0;

  function later(task: Task, ms = 0, ...args: unknown[]) {
    tasks.set(++lastId, {due: now + (Number(ms) || 0), run: () => task(...args)});
    return lastId;
  }

  function repeat(task: Task, ms = 0) {
    const id = ++lastId;
    const plan = () => tasks.set(id, {due: now + Math.max(ms, 1), run});
    function run() {
      plan();
      task();
    }
    plan();
    return id;
  }

  const cancel = (id: number) => void tasks.delete(id);

  /** Lets time pass, and stops early once `isDone` returns true. Tells whether it did. */
  async function pass(ms: number, isDone = () => false): Promise<boolean> {
    const end = now + ms;
    for (let atOnce = 0; atOnce < 10_000; atOnce++) {
      await promisesSettle();
      if (isDone()) return true;
      const [id, next] = [...tasks].sort(([, one], [, other]) => one.due - other.due)[0] ?? [];
      if (!next || next.due > end) {
        now = end;
        return false;
      }
      if (next.due > now) [now, atOnce] = [next.due, 0];
      cancel(id);
      try {
        next.run();
      } catch (reason) {
        onFault(reason);
      }
    }
    throw new Error('The app never comes to rest');
  }

  const time = () => began + now;

  return {
    now: () => now,
    later,
    cancel,
    pass,
    /** The globals for code that runs on this clock, in place of the usual ones. */
    globals: {
      setTimeout: later,
      setInterval: repeat,
      requestAnimationFrame: (task: Task) => later(() => task(now), FRAME),
      clearTimeout: cancel,
      clearInterval: cancel,
      cancelAnimationFrame: cancel,
      Date: new Proxy(Date, {
        construct: (real, args, kind) => Reflect.construct(real, args.length > 0 ? args : [time()], kind),
        get: (real, name) => (name === 'now' ? time : Reflect.get(real, name)),
      }),
    },
  };
}

export type Clock = ReturnType<typeof newClock>;
