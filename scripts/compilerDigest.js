// A digest of Babel's settings and of the compilers' versions. It is part of the keys in Metro's and Jest's caches. So
// they notice when one of these changes, and all work trees of a machine can share them.
const {createHash} = require('node:crypto');
const {readFileSync} = require('node:fs');
const {packages} = require('../package-lock.json');

const compilers = Object.entries(packages).filter(([path]) => /babel/.test(path));

module.exports = createHash('sha1')
  .update(readFileSync(require.resolve('../babel.config.js')))
  .update(compilers.map(([path, {version}]) => `${path}@${version}`).join())
  .digest('hex');
