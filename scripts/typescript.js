// Compiles TypeScript for Node, for the tools that run outside the app: a transformer as Jest wants it.
const {transformSync} = require('@swc/core');
const {root, paths} = require('./alias');

module.exports = {
  process: (source, filename) =>
    transformSync(source, {
      filename,
      sourceMaps: 'inline',
      jsc: {parser: {syntax: 'typescript'}, target: 'es2022', baseUrl: root, paths},
      module: {type: 'commonjs'},
    }),
};
