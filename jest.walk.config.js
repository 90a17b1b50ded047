// Walks through the preview in a real browser: `npm run walk`.
module.exports = {
  testMatch: ['<rootDir>/test/walk/**/*.walk.ts'],
  transform: {'\\.ts$': '<rootDir>/scripts/typescript.js'},
  globalSetup: '<rootDir>/test/walk/server.ts',
  testTimeout: 180_000,
  // Each worker has a browser, with two walks at a time.
  maxWorkers: '40%',
  maxConcurrency: 2,
};
