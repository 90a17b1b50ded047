// Takes from a machine what Node's engine has beyond the one that React Native ships to phones, Hermes, as measured
// on it: what the app comes to use of that fails the checks of the bundle, and not only on a phone.
import type {Context} from 'node:vm';

const MISSING = ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly'];
const PARTS_OF_INTL = ['Collator', 'DateTimeFormat', 'NumberFormat'];

const ISO = /^\d{4}(-\d\d){0,2}([T ]\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;

type Report = (fault: unknown) => void;

/** Hermes takes most other texts for no date, and "05-03-1990" for one in the year 10. */
function limitDate(date: DateConstructor, report: Report) {
  function parse(text: string) {
    const time = Date.parse(text);
    if (Number.isNaN(time) || ISO.test(text)) return time;
    report(new Error(`On a phone "${text}" is read as another date, or none`));
    return Number.NaN;
  }
  return new Proxy(date, {
    construct: (real, args, kind) =>
      Reflect.construct(
        real,
        args.length === 1 && typeof args[0] === 'string' ? [parse(args[0])] : args,
        kind,
      ),
    get: (real, name) => (name === 'parse' ? parse : Reflect.get(real, name)),
  });
}

/** A literal with this flag already fails to become bytecode. */
const limitRegExp = (pattern: RegExpConstructor) =>
  new Proxy(pattern, {
    construct(real, args, kind) {
      if (String(args[1]).includes('v')) throw new SyntaxError('Invalid regular expression: Invalid flags');
      return Reflect.construct(real, args, kind);
    },
  });

export function limitEngine(world: Context, report: Report): void {
  for (const name of MISSING) Reflect.deleteProperty(world, name);
  Reflect.deleteProperty(world.Array.prototype, 'toSorted');
  for (const name of Object.getOwnPropertyNames(world.Intl))
    if (!PARTS_OF_INTL.includes(name)) Reflect.deleteProperty(world.Intl, name);
  world.Date = limitDate(world.Date, report);
  world.RegExp = limitRegExp(world.RegExp);
}
