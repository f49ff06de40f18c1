const { version } = require('./package.json');
const { iconFonts, textFonts } = require('./scripts/fontFiles.js');
const permissionReasons = require('./scripts/permissionReasons.js');

const fonts = [...textFonts, ...iconFonts];

// Links to it open the app on phones, once the domain names the app in its files for both systems.
const { LINK_DOMAIN } = process.env;

// What Google sign-in and push messages know their operator by, a file for each system.
const { ANDROID_GOOGLE_SERVICES_FILE, IOS_GOOGLE_SERVICES_FILE } = process.env;

// Who signs what is made for iPhones.
const { APPLE_TEAM_ID } = process.env;

// The stores take each one once.
const { BUILD_NUMBER = '1' } = process.env;

// Without any key the app ends when a map opens; with a wrong one only the map's ground is missing.
const { GOOGLE_MAPS_KEY = 'none' } = process.env;

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Tandro',
  slug: 'tandro',
  version,
  // The second one brings people back from the sign-in of their company.
  scheme: ['tandro', 'msauth.com.tandro.app'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  icon: './assets/images/icon.png',
  locales: Object.fromEntries(
    Object.entries(permissionReasons).map(([language, ios]) => [language, { ios }]),
  ),
  android: {
    package: 'com.tandro.app',
    versionCode: Number(BUILD_NUMBER),
    googleServicesFile: ANDROID_GOOGLE_SERVICES_FILE,
    // The store on the device is of no use without its key, which never leaves the phone.
    allowBackup: false,
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
    intentFilters: LINK_DOMAIN && [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: LINK_DOMAIN }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    adaptiveIcon: {
      foregroundImage: './assets/images/adaptive-icon.png',
      monochromeImage: './assets/images/adaptive-icon.png',
      backgroundColor: '#27C5CF',
    },
  },
  ios: {
    bundleIdentifier: 'com.tandro.app',
    buildNumber: BUILD_NUMBER,
    appleTeamId: APPLE_TEAM_ID,
    googleServicesFile: IOS_GOOGLE_SERVICES_FILE,
    infoPlist: permissionReasons.en,
    associatedDomains: LINK_DOMAIN && [`applinks:${LINK_DOMAIN}`],
    supportsTablet: true,
    usesAppleSignIn: true,
  },
  web: {
    bundler: 'metro',
    output: 'single',
    name: 'Tandro',
    favicon: './assets/images/symbol.png',
    themeColor: '#ffffff',
  },
  plugins: [
    './scripts/followLinksOnce.js',
    './scripts/keepWebViewFiles.js',
    // Built with Xcode 27, the app ends at its launch without scenes.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAPS_KEY }],
    // Only where somebody clocks, and only while they look at it.
    [
      'expo-location',
      { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false },
    ],
    ['expo-image-picker', { microphonePermission: false }],
    // Photos are only added to the phone's own.
    ['expo-media-library', { granularPermissions: [] }],
    // Otherwise an iPhone shows its own pickers in English.
    ['expo-localization', { supportedLocales: Object.keys(permissionReasons) }],
    [
      'expo-notifications',
      {
        icon: './assets/images/notification-icon.png',
        color: '#27C5CF',
        defaultChannel: 'default',
      },
    ],
    ['expo-splash-screen', { image: './assets/images/symbol.png', imageWidth: 160 }],
    [
      'expo-font',
      {
        android: {
          fonts: fonts.map(({ family, path, weight }) => ({
            fontFamily: family,
            fontDefinitions: [{ path, weight }],
          })),
        },
        ios: { fonts: fonts.map(({ path }) => path) },
      },
    ],
  ],
  experiments: { reactCompiler: true },
};
