/** The native halves of the libraries: their own imitations, else the least that the app asks of them. */
const { AppState } = require('react-native');
const { default: NativeModules } = require('react-native/Libraries/BatchedBridge/NativeModules');
const { NativeModulesProxy } = require('expo-modules-core');

require('../node_modules/@react-native-google-signin/google-signin/jest/build/jest/setup');
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);
// The library's own imitation is older than the library.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 390, height: 60 }),
}));
for (const name of [
  'WebViewModule',
  'DatePicker',
  'TimePicker',
  'MaterialDatePicker',
  'MaterialTimePicker',
])
  NativeModules[`RNC${name}`] ??= {};
NativeModules.RNMapsAirModule = {};

const allowed = async () => ({ granted: true, status: 'granted' });
const keys = new Map();
Object.assign(globalThis.expo.modules, {
  ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
  ExpoBattery: {
    getBatteryLevelAsync: async () => 0.8,
    getBatteryStateAsync: async () => 1,
    isLowPowerModeEnabledAsync: async () => false,
  },
  ExpoDevice: { brand: 'Brand', modelName: 'Model', osVersion: '16' },
  ExponentImagePicker: {
    launchImageLibraryAsync: async () => ({ assets: [{ uri: 'file:///cache/me.jpg' }] }),
  },
  ExpoSecureStore: {
    getValueWithKeySync: (key) => keys.get(key) ?? null,
    setValueWithKeySync: (value, key) => void keys.set(key, value),
  },
  ExpoBadgeModule: { setBadgeCountAsync: async () => true },
  ExpoNotificationsEmitter: {
    getLastNotificationResponse: () => null,
    clearLastNotificationResponse() {},
  },
  ExpoNotificationPermissionsModule: { requestPermissionsAsync: allowed },
  ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
  ExpoNotificationChannelGroupManager: {},
  ExpoTopicSubscriptionModule: {},
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'push token' },
  ExpoVideo: { VideoPlayer: class VideoPlayer {} },
});
// The app is no guest in somebody else's.
delete NativeModulesProxy.ExpoGo;

const { default: location } = require('expo-location/build/ExpoLocation');
const findWork = () => ({
  coords: { latitude: 45.5056, longitude: -73.5525, accuracy: 12 },
  timestamp: Date.now(),
});
Object.assign(location, {
  requestForegroundPermissionsAsync: allowed,
  getForegroundPermissionsAsync: allowed,
  getCurrentPositionAsync: async () => findWork(),
  async watchPositionImplAsync(watchId) {
    setTimeout(() => location.emit('Expo.locationChanged', { watchId, location: findWork() }));
  },
});

AppState.currentState = 'active';
// React Native's imitation of a view lacks what Android's ripple calls.
require('react-native/Libraries/Components/View/ViewNativeComponent').Commands = {
  hotspotUpdate() {},
  setPressed() {},
};
// In tests the library keeps quiet about gestures that phones would not recognise.
require('react-native-gesture-handler/lib/commonjs/utils').isTestEnv = () => false;
