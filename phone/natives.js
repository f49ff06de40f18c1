/** The native halves of the libraries: their own imitations, else the least that the app asks of them. */
const { Platform } = require('react-native');
const { default: events } = require('react-native/Libraries/EventEmitter/RCTDeviceEventEmitter');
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
NativeModules.RNDocumentViewer = { viewDocument: jest.fn(async () => null) };

// An app can be paused, which the preset's imitation never is.
jest.unmock('react-native/Libraries/AppState/AppState');
NativeModules.AppState = {
  getConstants: () => ({ initialAppState: 'active' }),
  getCurrentAppState: (tell) => tell({ app_state: 'active' }),
  addListener() {},
  removeListeners() {},
};
// It goes on while those of the app stand still.
const { setTimeout } = globalThis;
const setAppState = (app_state) => events.emit('appStateDidChange', { app_state });

/** Android pauses the app for each question, also where it knows the answer. */
async function askAsAndroid() {
  setAppState('background');
  await new Promise((resolve) => setTimeout(resolve, 50));
  setAppState('active');
}

/** Undecided until the app asks; the person then agrees. */
function permission() {
  let granted = false;
  const read = async () => ({
    granted,
    status: granted ? 'granted' : 'undetermined',
    canAskAgain: true,
    android: { accuracy: 'fine' },
    ios: { accuracy: 'full' },
  });
  async function request() {
    if (Platform.OS === 'android') await askAsAndroid();
    granted = true;
    return read();
  }
  return { read, request };
}

const { formatToParts } = Intl.DateTimeFormat.prototype;
/** An iPhone does not say what a month or a weekday is that stands alone. */
function formatToPartsAsIphone(date) {
  const parts = formatToParts.call(this, date);
  const isAlone = parts.length === 1 && /month|weekday/.test(parts[0].type);
  return isAlone ? [{ ...parts[0], type: 'literal' }] : parts;
}
if (Platform.OS === 'ios') {
  Intl.DateTimeFormat.prototype.formatToParts = formatToPartsAsIphone;
  // There the app would end.
  Intl.NumberFormat.prototype.formatToParts = () => {
    throw new Error('An iPhone knows no parts of a number');
  };
}

/** A file of somebody's drive. */
async function getDocumentAsync() {
  const { File } = require('expo-file-system');
  const file = new File('file:///drive/Rota.pdf');
  file.create({ intermediates: true, overwrite: true });
  file.write('%PDF');
  return { assets: [{ uri: file.uri, name: 'Rota.pdf', mimeType: 'application/pdf', size: 4 }] };
}

const messages = permission();
const position = permission();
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
  ExpoDocumentPicker: { getDocumentAsync },
  ExpoSecureStore: {
    getValueWithKeySync: (key) => keys.get(key) ?? null,
    setValueWithKeySync: (value, key) => void keys.set(key, value),
  },
  ExpoBadgeModule: { setBadgeCountAsync: jest.fn(async () => true) },
  ExpoNotificationsEmitter: {
    getLastNotificationResponse: () => null,
    clearLastNotificationResponse() {},
  },
  ExpoNotificationsHandlerModule: { handleNotificationAsync: jest.fn() },
  ExpoNotificationPresenter: { dismissAllNotificationsAsync: jest.fn(async () => null) },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: messages.read,
    requestPermissionsAsync: messages.request,
  },
  ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
  ExpoNotificationChannelGroupManager: {},
  ExpoTopicSubscriptionModule: {},
  ExpoPushTokenManager: {
    async getDevicePushTokenAsync() {
      // Whoever reads it hears of it as if it were new.
      setTimeout(() => this.emit('onDevicePushToken', { devicePushToken: 'push token' }));
      return 'push token';
    },
    unregisterForNotificationsAsync: async () => null,
  },
  ExpoVideo: { VideoPlayer: class VideoPlayer {} },
});
// The app is no guest in somebody else's.
delete NativeModulesProxy.ExpoGo;

const { default: location } = require('expo-location/build/ExpoLocation');
const findWork = (age = 0) => ({
  coords: { latitude: 45.5056, longitude: -73.5525, accuracy: 12 },
  timestamp: Date.now() - age,
});
/** An iPhone begins with where it was when something last asked, and indoors nothing may follow. */
const AGE_OF_FIRST = Platform.OS === 'ios' ? 40 * 60_000 : 0;
Object.assign(location, {
  requestForegroundPermissionsAsync: position.request,
  getForegroundPermissionsAsync: position.read,
  getCurrentPositionAsync: async () => findWork(),
  async watchPositionImplAsync(watchId, { mayShowUserSettingsDialog = true }) {
    // Without what improves it, Android offers to switch that on; this person would rather not.
    if (Platform.OS === 'android' && mayShowUserSettingsDialog) {
      await askAsAndroid();
      throw new Error('Location settings are unsatisfied');
    }
    setTimeout(() =>
      location.emit('Expo.locationChanged', { watchId, location: findWork(AGE_OF_FIRST) }),
    );
  },
});

// React Native's imitation of a view lacks what Android's ripple calls.
require('react-native/Libraries/Components/View/ViewNativeComponent').Commands = {
  hotspotUpdate() {},
  setPressed() {},
};
// In tests the library keeps quiet about gestures that phones would not recognise.
require('react-native-gesture-handler/lib/commonjs/utils').isTestEnv = () => false;
