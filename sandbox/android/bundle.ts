import {readFileSync} from 'node:fs';
import {SourceMap, type SourceMapPayload, type SourceMapping} from 'node:module';
import path from 'node:path';
import {Script} from 'node:vm';

export const project = path.join(__dirname, '../..');

/** Returns a file's path from the project's root, with "/" on every system. */
export const nameOf = (file: string) => path.relative(project, file).replaceAll(path.sep, '/');

export interface Bundle {
  script: Script;
  /** The path of each module's file from the project's root. A module's number is its index. */
  files: string[];
  /** Replaces the bundle's positions in a stack trace by files and lines of the sources. */
  locate(trace: string): string;
}

/** Reads a production bundle with its source map, by default the one that `npm run bundle` has built. */
export function readBundle(file = 'build/sandbox/index.android.bundle'): Bundle {
  const read = (name: string) => readFileSync(path.join(project, name), 'utf8');
  const code = read(file);
  const map: SourceMapPayload = JSON.parse(read(`${file}.map`));
  let places: SourceMap | undefined;
  // The map lists the polyfills, then the modules in the order of their numbers.
  const count = code.match(/^__d\(/gm)?.length ?? 0;
  return {
    script: new Script(code, {filename: file}),
    files: map.sources.slice(-count).map(nameOf),
    locate: trace =>
      trace.replace(new RegExp(`${file}:(\\d+):(\\d+)`, 'g'), (_, line, column) => {
        places ??= new SourceMap(map);
        const {originalSource = '', originalLine} = places.findEntry(line - 1, column - 1) as SourceMapping;
        return `${nameOf(originalSource)}:${originalLine + 1}`;
      }),
  };
}
