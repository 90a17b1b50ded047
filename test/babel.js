// Jest's Babel transformer with a cache key of our own. It names no folder, so all work trees can share the cache.
// Jest's own key would also load Babel's settings again for every module.
const {createHash} = require('node:crypto');
const path = require('node:path');
const compilerDigest = require('../scripts/compilerDigest');

let babel;

module.exports = {
  canInstrument: true,
  getCacheKey: (source, file, {config, instrument}) =>
    createHash('sha1')
      .update(
        [
          compilerDigest,
          process.env.NODE_ENV,
          instrument,
          path.relative(config.rootDir, file),
          source,
        ].join(),
      )
      .digest('hex'),
  process(...request) {
    babel ??= require('babel-jest').createTransformer();
    return babel.process(...request);
  },
};
