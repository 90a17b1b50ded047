const path = require('node:path');
const {getDefaultConfig, mergeConfig} = require('@react-native/metro-config');
const bank = require('./sandbox/bank/server');
const preview = require('./sandbox/preview/metro');
const {withoutAlias} = require('./scripts/alias');
const compilerDigest = require('./scripts/compilerDigest');

// Every release has a settings file of its own. `npm run bundle` checks it, and then names it in this variable.
const developmentSettings = path.join(__dirname, 'settings/development.json');
const settings = path.resolve(process.env.CHECKED_SETTINGS ?? developmentSettings);

/** `npm start` serves any bundle. What is written to a file may end in a host app, so it needs checked settings. */
let isServer = false;

const sandbox = path.join(__dirname, 'sandbox', path.sep);

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  cacheVersion: compilerDigest,
  // A module name instead of a path: a path would give each work tree a cache of its own.
  transformer: {asyncRequireModulePath: 'metro-runtime/src/modules/asyncRequire'},
  watchFolders: [path.dirname(settings)],
  resolver: {
    platforms: ['android', 'web'],
    resolveRequest(context, alias, platform) {
      const name = withoutAlias(alias);
      const isPreview = platform === 'web';
      const found = (isPreview ? preview.resolve : context.resolveRequest)(context, name, platform);
      if (found.filePath === developmentSettings) {
        if (!isPreview && !isServer && !process.env.CHECKED_SETTINGS) {
          throw new Error(
            'This would bundle the app for Android with the settings of the sandbox. ' +
              'Make the bundle of a host app with: npm run bundle -- --settings production.json\n' +
              'src/host/README.md tells how, and how Gradle is kept from making one of its own',
          );
        }
        return {...found, filePath: settings};
      }
      if (!isPreview && found.filePath?.startsWith(sandbox)) {
        throw new Error(`The sandbox is no part of the app: ${name} in ${context.originModulePath}`);
      }
      return found;
    },
  },
  server: {
    enhanceMiddleware(metro) {
      isServer = true;
      return (req, res, next) => bank(req, res, () => preview.serve(req, res, () => metro(req, res, next)));
    },
  },
});
