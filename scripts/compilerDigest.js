// What the compiled form of a file depends on besides its own text. Metro's and Jest's caches go by it: they notice a
// change of Babel's settings, and all work trees of a machine share them.
const {createHash} = require('node:crypto');
const {readFileSync} = require('node:fs');
const {packages} = require('../package-lock.json');

const compilers = Object.entries(packages).filter(([path]) => /babel/.test(path));

module.exports = createHash('sha1')
  .update(readFileSync(require.resolve('../babel.config.js')))
  .update(compilers.map(([path, {version}]) => `${path}@${version}`).join())
  .digest('hex');
