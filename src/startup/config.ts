const localService = 'http://localhost:4100';
const apiUrl = process.env.EXPO_PUBLIC_API_URL ?? localService;
const apiChatUrl = process.env.EXPO_PUBLIC_CHAT_API_URL ?? localService;
const prodApiUrl = process.env.EXPO_PUBLIC_PROD_API_URL;
/** The local service stands for the sign-in providers, too. */
const localProvider = `${apiUrl}/identity`;

/** The build's settings. The bundler fills in only names written out like this. */
export const DEFAULT_CONFIG = {
  env: process.env.EXPO_PUBLIC_CURRENT_ENV ?? 'DEV',
  apiUrl,
  apiChatUrl,
  /** Where a test build can be moved to while it runs. */
  prodApiUrl: prodApiUrl ?? apiUrl,
  prodApiChatUrl: process.env.EXPO_PUBLIC_PROD_CHAT_API_URL ?? prodApiUrl ?? apiChatUrl,
  helpUrl: process.env.EXPO_PUBLIC_HELP_URL ?? localService,
  tipsUrl: process.env.EXPO_PUBLIC_TIPS_URL ?? localService,
  marketplaceUrl: process.env.EXPO_PUBLIC_MARKETPLACE_URL,
  sentry_dsn: process.env.EXPO_PUBLIC_SENTRY_DSN,
  bearer: process.env.EXPO_PUBLIC_BEARER ?? 'stubTicket',
  store_url_android: process.env.EXPO_PUBLIC_ANDROID_STORE_URL,
  store_url_ios: process.env.EXPO_PUBLIC_IOS_STORE_URL,
  recaptchaSiteKey_ios: process.env.EXPO_PUBLIC_RECAPTCHA_SITE_KEY_IOS,
  recaptchaSiteKey_android: process.env.EXPO_PUBLIC_RECAPTCHA_SITE_KEY_ANDROID,
  appleServiceId: process.env.EXPO_PUBLIC_APPLE_SERVICE_ID,
  microsoftClientId: process.env.EXPO_PUBLIC_MICROSOFT_CLIENT_ID,
  microsoftAuthority: process.env.EXPO_PUBLIC_MICROSOFT_AUTHORITY ?? localProvider,
  /** Writes every request to the console, with its secrets masked. */
  curlirize: false,
};

export type AppConfig = typeof DEFAULT_CONFIG;

export const GOOGLE_WEB_CLIENT_ID = process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID;
/** Only browsers go to this address: phones have the provider's own library. */
export const GOOGLE_AUTHORITY = process.env.EXPO_PUBLIC_GOOGLE_AUTHORITY ?? localProvider;

/** What browsers draw maps with; phones have maps of their own. */
export const MAP_TILES_URL =
  process.env.EXPO_PUBLIC_MAP_TILES_URL ?? 'https://tile.openstreetmap.org/{z}/{x}/{y}.png';
