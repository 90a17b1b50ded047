// Walks through the preview in a real browser: `npm run walk`.
module.exports = {
  testMatch: ['<rootDir>/test/walk/**/*.walk.ts'],
  transform: {'\\.ts$': '<rootDir>/scripts/typescript.js'},
  globalSetup: '<rootDir>/test/walk/server.ts',
  testTimeout: 60_000,
  maxWorkers: 2,
};
