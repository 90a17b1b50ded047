module.exports = {
  preset: '@react-native/jest-preset',
  haste: {defaultPlatform: 'android', platforms: ['android', 'native']},
  resolver: './test/resolver.js',
  // The first test of a file also compiles the screens that it opens.
  testTimeout: 60_000,
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  transform: {'\\.mjs$': 'babel-jest'},
  // These packages come as ES modules.
  transformIgnorePatterns: [
    'node_modules/(?!(@?react-native[^/]*|@react-navigation|react-redux|@reduxjs|redux[^/]*|immer|reselect|lucide-react-native|date-fns)/)',
  ],
};
