// Jest's Babel with a cache key that names no folder. Its own key also loads Babel's settings anew for every module.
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
