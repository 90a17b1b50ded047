module.exports = {
  // Names the cache. Without a name each work tree would have a cache of its own.
  id: 'tillora',
  preset: '@react-native/jest-preset',
  haste: {defaultPlatform: 'android', platforms: ['android', 'native']},
  resolver: './test/resolver.js',
  // Long, because the first test of a file also compiles the screens that it opens.
  testTimeout: 60_000,
  // A worker that has drawn the app needs more than the usual half second to end.
  workerGracefulExitTimeout: 3000,
  setupFiles: ['<rootDir>/test/speedUp.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  transform: {'^.+\\.(js|ts|tsx)$': '<rootDir>/test/babel.js', '\\.mjs$': '<rootDir>/test/babel.js'},
  // These packages are published as ES modules, so they must be compiled too.
  transformIgnorePatterns: [
    'node_modules/(?!(@?react-native[^/]*|@react-navigation|react-redux|@reduxjs|redux[^/]*|immer|reselect|lucide-react-native|@noble|date-fns|supercluster|kdbush)/)',
  ],
};
