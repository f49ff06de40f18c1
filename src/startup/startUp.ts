import { Settings } from 'luxon';
import { LogBox } from 'react-native';
import { i18n, openI18n } from '@/i18n/i18n';
import '@/platform/arrowKeys';
import '@/platform/doublePress';
import { configureGoogleSignIn } from '@/platform/googleSignIn';
import { setPageLanguage } from '@/platform/pageLanguage';
import { rescuePhoto } from '@/platform/phonePhotos';
import { GOOGLE_AUTHORITY, GOOGLE_WEB_CLIENT_ID } from './config';
import { storage } from './storage';

/** Everything that has to stand before the app's own code is loaded. */
export async function startUp(): Promise<void> {
  await Promise.all([openI18n(), storage.open()]);
  configureGoogleSignIn(GOOGLE_WEB_CLIENT_ID, GOOGLE_AUTHORITY);
  setPageLanguage(i18n.language);
  Settings.defaultLocale = i18n.language;
  Settings.defaultZone = 'system';
  LogBox.ignoreAllLogs();
  void rescuePhoto();
}
