// Compiles TypeScript for the tools that run in Node, outside the app. It has the form of a Jest transformer.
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
