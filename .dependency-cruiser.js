// Which files may import which. Each layer may import itself and the layers before it in its list. Tests may import
// anything.
const base = {
  settings: '^src/settings\\.ts$',
  'host and device': '^src/(host|device)/',
  shared: '^src/shared/',
};

/**
 * The order of the keys is the rule itself: home comes after the features, so it may import them,
 * but they may not import it. A folder that becomes a layer of its own must also be named in the
 * feature pattern's lookahead, or it would count as a feature too.
 */
const fieldForce = {
  ...base,
  assets: '^src/trovik/assets/',
  texts: '^src/trovik/texts/',
  core: '^src/trovik/core/',
  common: '^src/trovik/(onboarding/)?common/',
  // Each feature is one folder and may not import another feature. The pattern's first group is the feature's name,
  // which `itself` uses below.
  'a feature':
    '^src/trovik/(?!(?:assets|texts|core|common|home|navigation|onboarding/common)/)((?:onboarding/)?[^/]+)/',
  home: '^src/trovik/home/',
  navigation: '^src/trovik/navigation/',
  'the app': '^src/trovik/[^/]+$',
};

const selfService = {
  ...base,
  'bbps/common': '^src/bbps/common/',
  'an edition': '^src/bbps/(retailer|merchant)/',
  currentaccount: '^src/currentaccount/',
};

/**
 * The cruiser replaces $1 with the first group matched by `from.path`. A file in
 * `src/trovik/outlets/` thus gets `^src/trovik/outlets/`, and the other features stay forbidden.
 * The keys must equal the layers' names, as they are looked up by them.
 */
const itself = {'a feature': '^src/trovik/$1/', 'an edition': '^src/bbps/$1/'};

const isTest = '\\.test\\.tsx?$';

/**
 * A layer's rule forbids project files except those of the earlier layers and its own. `texts` has
 * rank 4, for instance, so the four paths before it are let through. Libraries don't match
 * `to.path`, so these rules ignore them.
 */
const layerRules = [fieldForce, selfService].flatMap(root =>
  Object.entries(root).map(([name, path], rank) => ({
    name: `${name} imports only what stands before it`,
    severity: 'error',
    from: {path, pathNot: isTest},
    to: {
      path: '^(src|sandbox|test)/|^index',
      pathNot: [...Object.values(root).slice(0, rank), itself[name] ?? path],
    },
  })),
);

/**
 * Parts of package paths, each searched for anywhere after `node_modules/`, so `firebase` catches
 * all packages with that word in their path.
 */
const phoneLibraries = [
  'async-storage',
  'background-timer',
  'clipboard',
  'firebase',
  'react-native-(android-location-enabler|camera-kit|device-info|image-picker|keychain|maps|permissions|webview)',
  'react-native-community/(datetimepicker|geolocation|netinfo)',
  'react-native-image-resizer',
];

const senders = [
  '/requests/',
  '^src/trovik/onboarding/(currentaccount/)?common/service/',
  '^src/device/sendHttp',
];
const sendsNothing = '/(replies|endpoints|random)\\.ts$';

module.exports = {
  forbidden: [
    ...layerRules,
    {
      name: "a screen sends nothing itself: that is for its feature's requests file",
      severity: 'error',
      from: {path: '^src/[^/]+/.+/.+\\.tsx$|^src/currentaccount/.+\\.tsx$', pathNot: isTest},
      to: {path: senders, pathNot: sendsNothing},
    },
    {name: 'no cycles', severity: 'error', from: {}, to: {circular: true}},
    {
      name: "only src/device uses the phone's libraries",
      severity: 'error',
      from: {path: '^src/', pathNot: ['^src/device/', isTest]},
      to: {path: phoneLibraries.map(name => `node_modules/.*${name}`)},
    },
  ],
  options: {
    babelConfig: {fileName: 'scripts/imports.babel.js'},
    doNotFollow: {path: 'node_modules'},
    enhancedResolveOptions: {extensions: ['.ts', '.tsx', '.js'], mainFields: ['module', 'main']},
  },
};
