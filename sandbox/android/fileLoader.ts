// Loads files of the project that a bundle doesn't contain: the sandbox, checks, scenes of the benchmark. What they
// import of the app and its libraries comes from the bundle, so they act on the running app.
import {existsSync, readFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import path from 'node:path';
import {compileFunction} from 'node:vm';
import {transformSync} from '@swc/core';
import {withoutAlias} from '../../scripts/alias';
import {nameOf, project} from './bundle';

// biome-ignore lint/suspicious/noExplicitAny: the caller knows what the file exports.
type Exports = any;

const requireInNode = createRequire(__filename);
const compiled = new Map<string, ReturnType<typeof compileFunction>>();

function compile(file: string, parameters: string[]) {
  let source = readFileSync(file, 'utf8');
  // React Compiler compiles the app, so it must also compile what the app is compared with.
  if (/bench.*\.tsx$/.test(file)) {
    source = requireInNode('@babel/core').transformSync(source, {
      filename: file,
      configFile: false,
      retainLines: true,
      parserOpts: {plugins: ['typescript', 'jsx']},
      plugins: ['babel-plugin-react-compiler'],
    }).code;
  }
  const {code} = transformSync(source, {
    filename: file,
    jsc: {
      parser: {syntax: 'typescript', tsx: file.endsWith('x')},
      transform: {react: {runtime: 'automatic'}},
      target: 'es2022',
    },
    module: {type: 'commonjs'},
  });
  return compileFunction(code, parameters, {filename: file});
}

function findFile(start: string) {
  const found = ['.ts', '.tsx', '.js', '/index.ts', ''].map(end => start + end).find(existsSync);
  if (!found) throw new Error(`There is no file ${start}`);
  return found;
}

/** Returns a library's entry if the bundle has it, otherwise the first of its other files. */
function findLibrary(name: string, files: string[]) {
  const start = `node_modules/${name}`;
  return (
    ['.js', '.cjs', '/index.js'].map(end => start + end).find(file => files.includes(file)) ??
    files.find(file => file.startsWith(`${start}/`))
  );
}

/** Returns a function that loads a file by its path from the project's root. A file is run only once. */
export function newFileLoader(files: string[], evaluate: (id: number) => Exports, globals: object) {
  const loaded = new Map<string, {exports: Exports}>();

  function load(start: string): Exports {
    const file = findFile(path.resolve(project, start));
    const name = nameOf(file);
    const id = files.indexOf(name);
    const get = () => (id < 0 ? run(file) : evaluate(id));
    // As in the bundle, a module is evaluated only when it is first used, because the benchmark counts modules.
    if (/^(src|sandbox\/roots)\/.*\.tsx?$/.test(name))
      return new Proxy({}, {get: (_, key) => key === '__esModule' || get()[key]});
    return name.startsWith('node_modules') ? new Proxy({}, {get: (_, key) => get()[key]}) : get();
  }

  function run(file: string): Exports {
    if (file.endsWith('.json')) return requireInNode(file);
    const known = loaded.get(file);
    if (known) return known.exports;

    const module = {exports: {}};
    loaded.set(file, module);
    const folder = path.dirname(file);
    const require = (alias: string) => {
      const name = withoutAlias(alias);
      if (name.startsWith('.') || path.isAbsolute(name)) return load(path.resolve(folder, name));
      const library = findLibrary(name, files);
      return library ? load(library) : requireInNode(name);
    };
    const given = {module, exports: module.exports, require, __dirname: folder, ...globals};
    const body = compiled.get(file) ?? compile(file, Object.keys(given));
    compiled.set(file, body);
    body(...Object.values(given));
    return module.exports;
  }

  return load;
}
