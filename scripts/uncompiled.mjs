// Lists the components and hooks that React Compiler doesn't compile. It skips them without any message:
// `npm run uncompiled -- src/trovik/auth`
import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import babel from '@babel/core';

const [folder = 'src'] = process.argv.slice(2);

for (const name of readdirSync(folder, {recursive: true}).filter(name => /(?<!\.test)\.tsx?$/.test(name))) {
  const file = join(folder, name);
  const reasons = new Map();
  const logEvent = (_, {kind, fnLoc, detail}) => {
    if (kind === 'CompileError') reasons.set(fnLoc.start.line, detail.reason);
  };
  babel.transformFileSync(file, {
    configFile: false,
    code: false,
    parserOpts: {plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript']},
    plugins: [['babel-plugin-react-compiler', {logger: {logEvent}}]],
  });
  for (const [line, reason] of reasons) console.log(`${file}:${line}  ${reason}`);
}
