// Removes from a machine what Node's engine has and Hermes, React Native's engine on phones, doesn't. If the app uses
// any of that, it fails already in the checks of the bundle. The differences were measured on Hermes.
import type {Context} from 'node:vm';

const MISSING = ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly'];
const PARTS_OF_INTL = ['Collator', 'DateTimeFormat', 'NumberFormat'];

const ISO = /^\d{4}(-\d\d){0,2}([T ]\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;

type Report = (fault: unknown) => void;

/** Hermes reads most texts that aren't ISO dates as invalid, and "05-03-1990" as a date in the year 10. */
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

/** Hermes has no flag "v". This finds it only in calls: a literal with it can't even be compiled to bytecode. */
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
