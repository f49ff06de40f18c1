const { dirname } = require('node:path');
const { transformIgnorePatterns } = require('jest-expo/jest-preset');
const { testTimeout, ...base } = require('../jest.config.js');

// As in the browser's journeys.
process.env.TZ = 'America/Toronto';

const fromRoot = (path) => path.replace('./', '<rootDir>/');

const project = (platform) => ({
  ...base,
  preset: `jest-expo/${platform}`,
  rootDir: dirname(__dirname),
  displayName: platform,
  testEnvironment: fromRoot(base.testEnvironment),
  // These come as modules, and run on phones only.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@formatjs|'),
  ),
  resolver: '<rootDir>/phone/resolver.js',
  setupFiles: [...base.setupFiles.map(fromRoot), '<rootDir>/phone/setup.js'],
  testMatch: ['<rootDir>/phone/*.test.ts'],
});

/** The whole app as Android and iPhones run it: only the native halves of its libraries are imitated. */
module.exports = {
  projects: [project('android'), project('ios')],
  globalSetup: './startService.js',
  testTimeout: 6 * testTimeout,
  silent: true,
  // The app has no end.
  forceExit: true,
};
