import {readFileSync} from 'node:fs';
import {SourceMap, type SourceMapPayload, type SourceMapping} from 'node:module';
import path from 'node:path';
import {Script} from 'node:vm';

export const project = path.join(__dirname, '../..');

export interface Bundle {
  script: Script;
  /** The file of each module, from the project's root, at the place of its number. */
  files: string[];
  /** Puts files and lines of the sources into a stack trace. */
  locate(trace: string): string;
}

/** A production bundle with its source map. Unless told, the one of `npm run bundle`. */
export function readBundle(file = 'build/sandbox/index.android.bundle'): Bundle {
  const read = (name: string) => readFileSync(path.join(project, name), 'utf8');
  const code = read(file);
  const map: SourceMapPayload = JSON.parse(read(`${file}.map`));
  let places: SourceMap | undefined;
  // The map lists the polyfills, then the modules in the order of their numbers.
  const count = code.match(/^__d\(/gm)?.length ?? 0;
  return {
    script: new Script(code, {filename: file}),
    files: map.sources.slice(-count).map(source => path.relative(project, source)),
    locate: trace =>
      trace.replace(new RegExp(`${file}:(\\d+):(\\d+)`, 'g'), (_, line, column) => {
        places ??= new SourceMap(map);
        const {originalSource = '', originalLine} = places.findEntry(line - 1, column - 1) as SourceMapping;
        return `${path.relative(project, originalSource)}:${originalLine + 1}`;
      }),
  };
}
