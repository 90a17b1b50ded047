// The codegen specs: what React Native and the libraries declare about their native modules for the code generator.
// Android's side is generated from the same files, and a call that doesn't fit them ends the app.
import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {project} from './bundle';

const {FlowParser} = require('@react-native/codegen/lib/parsers/flow/parser');
const {TypeScriptParser} = require('@react-native/codegen/lib/parsers/typescript/parser');

interface Type {
  type: string;
  /** For a type that may be null: what it is otherwise. */
  typeAnnotation?: Type;
  /** For a promise or an array: what it holds. */
  elementType?: Type;
  /** For an enumeration, and for a union: what its members are. */
  memberType?: string;
  types?: Type[];
}

export interface Method {
  params: {name: string; optional: boolean; typeAnnotation: Type}[];
  returnTypeAnnotation: Type;
}

export interface Spec {
  methods: Record<string, Method>;
  /** The names of the module's events. */
  events: string[];
}

const readJson = (...file: string[]) => JSON.parse(readFileSync(path.join(project, ...file), 'utf8'));

const specFiles = Object.keys(readJson('package.json').dependencies).flatMap(library => {
  const config = readJson('node_modules', library, 'package.json').codegenConfig;
  return (config ? (config.libraries ?? [config]) : []).flatMap(({jsSrcsDir}: {jsSrcsDir: string}) => {
    const folder = path.join(project, 'node_modules', library, jsSrcsDir);
    return readdirSync(folder, {recursive: true, encoding: 'utf8'})
      .filter(file => /^Native\w+(?<!IOS)\.[jt]s$/.test(path.basename(file)))
      .map(file => path.join(folder, file));
  });
});

const fileOfModule = new Map<string | undefined, string>(
  specFiles.map(file => [/\.get\w*<Spec>\(\s*['"](\w+)/.exec(readFileSync(file, 'utf8'))?.[1], file]),
);

const withoutNull = <Known extends object>(type: Known & {typeAnnotation?: Known}) =>
  type.typeAnnotation ?? type;

function parse(file: string): Spec {
  const parser = file.endsWith('.js') ? new FlowParser() : new TypeScriptParser();
  type Named = {name: string; typeAnnotation: Method};
  const [{spec}] = Object.values<{spec: Record<string, Named[]>}>(parser.parseFile(file).modules);
  return {
    methods: Object.fromEntries(spec.methods.map(one => [one.name, withoutNull(one.typeAnnotation)])),
    events: spec.eventEmitters.map(({name}) => name),
  };
}

const parsed = new Map<string, Spec>();

export function specOf(module: string): Spec | undefined {
  const file = fileOfModule.get(module);
  if (file && !parsed.has(module)) parsed.set(module, parse(file));
  return parsed.get(module);
}

/** Returns the kind of JavaScript value that a declared type is. Undefined if it may be several kinds. */
export function kindOf(declared: Type): string | undefined {
  const {type, memberType, types, elementType} = withoutNull(declared);
  if (types) return new Set(types.map(kindOf)).size === 1 ? kindOf(types[0]) : undefined;
  if (type.startsWith('Promise')) return elementType?.type.startsWith('Void') ? 'empty promise' : 'promise';
  const kinds = {
    number: /^(Number|Double|Float|Int32|Reserved)/,
    string: /^String/,
    boolean: /^Boolean/,
    function: /^Function/,
    array: /^Array/,
    object: /^(Object|GenericObject|TypeAlias)/,
    nothing: /^Void/,
  };
  return Object.entries(kinds).find(([, pattern]) => pattern.test(memberType ?? type))?.[0];
}

/** Says what is wrong with the arguments of a call, if anything. Optional arguments must be passed too on Android. */
export function findMisfit({params}: Method, args: unknown[]): string | undefined {
  if (args.length !== params.length) return `takes ${params.length} arguments, not ${args.length}`;
  return params
    .map(({name, optional, typeAnnotation}, index) => {
      const arg = args[index];
      const wanted = kindOf(typeAnnotation);
      const given = arg == null ? String(arg) : Array.isArray(arg) ? 'array' : typeof arg;
      const mayLack = optional || typeAnnotation.type.startsWith('Nullable');
      const fits = !wanted || given === wanted || (arg == null && mayLack);
      return fits ? undefined : `wants ${wanted} for "${name}", not ${given}`;
    })
    .find(Boolean);
}
