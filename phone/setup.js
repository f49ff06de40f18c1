require('./network');
require('./natives');

// What phones have in place of Node's.
require('react-native/Libraries/Core/setUpXHR');
require('react-native/Libraries/Core/setUpNavigator');
const { URL, URLSearchParams } = require('expo/src/winter/url');
Object.assign(globalThis, { URL, URLSearchParams });
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(FormData);
require('expo/src/winter/AbortSignal').installAbortSignalPatch(AbortSignal);
delete globalThis.crypto;
delete Intl.RelativeTimeFormat;
delete Intl.PluralRules;
jest.unmock('@/platform/relativeTimes');
// The whole app, with its crash reports: the timer that they leave keeps nobody waiting here.
jest.unmock('@sentry/react-native');

// One test goes on where the last one has left the app.
process.env.RNTL_SKIP_AUTO_CLEANUP = 'true';
