// Lets Node run the tools that are written in TypeScript: `node -r ./scripts/requireTypescript.js tool.ts`
const fs = require('node:fs');
const typescript = require('./typescript');

require.extensions['.ts'] ??= (module, file) => {
  module._compile(typescript.process(fs.readFileSync(file, 'utf8'), file).code, file);
};
