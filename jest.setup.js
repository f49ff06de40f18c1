jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () =>
  jest.requireActual('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...jest.requireActual('@gorhom/bottom-sheet/mock'),
}));
// Loading it starts a timer that keeps a test run waiting.
jest.mock('@sentry/react-native', () => ({
  captureException: jest.fn(),
  init: jest.fn(),
  setTags: jest.fn(),
}));
// What the app notes of the failures that tests bring about: any other warning stands out.
jest.mock('@/platform/log');
// Node has them.
jest.mock('@/platform/relativeTimes', () => ({}));

// Whatever the machine speaks.
require('luxon').Settings.defaultLocale = 'en';

// The signal of phones, which knows less than Node's.
const { AbortController, AbortSignal } = require('abort-controller');
Object.assign(globalThis, { AbortController, AbortSignal });
