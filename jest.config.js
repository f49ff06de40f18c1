module.exports = {
  preset: 'jest-expo/android',
  testEnvironment: './scripts/jestEnvironment.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js', './e2e/sameTime.ts'],
  testMatch: ['<rootDir>/{src,service,scripts}/**/*.test.{js,ts,tsx}'],
  // The first test of a file may have to compile the screens that it opens.
  testTimeout: 30_000,
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
};
