// The short names that imports have for folders: `@/shared/track` is src/shared/track, wherever the import stands.
const path = require('node:path');
const {paths} = require('../tsconfig.json').compilerOptions;

exports.root = path.join(__dirname, '..');
exports.paths = paths;

/** The path that stands behind a name with an alias. Any other name stays as it is. */
exports.withoutAlias = name => {
  const alias = Object.keys(paths).find(pattern => name.startsWith(pattern.slice(0, -1)));
  if (!alias) return name;
  const [folder] = paths[alias];
  return path.join(exports.root, folder.slice(0, -1), name.slice(alias.length - 1));
};
