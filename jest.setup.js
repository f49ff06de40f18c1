jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock('react-native-safe-area-context', () => {
  return require('react-native-safe-area-context/jest/mock').default;
});
jest.mock('@gorhom/bottom-sheet', () => {
  return { __esModule: true, ...require('@gorhom/bottom-sheet/mock') };
});
require('react-native-gesture-handler/jestSetup');
