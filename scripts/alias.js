// The short names that imports use for folders: in every file `@/shared/track` means src/shared/track.
const path = require('node:path');
const {paths} = require('../tsconfig.json').compilerOptions;

exports.root = path.join(__dirname, '..');
exports.paths = paths;

/** Returns the path that an import with a short name means, and any other import as it is. */
exports.withoutAlias = name => {
  const alias = Object.keys(paths).find(pattern => name.startsWith(pattern.slice(0, -1)));
  if (!alias) return name;
  const [folder] = paths[alias];
  return path.join(exports.root, folder.slice(0, -1), name.slice(alias.length - 1));
};
