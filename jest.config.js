module.exports = {
  preset: 'jest-expo/android',
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  testMatch: ['<rootDir>/{src,service,scripts}/**/*.test.{js,ts,tsx}'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
};
