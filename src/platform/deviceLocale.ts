import { getLocales } from 'expo-localization';

/** The locale that the device is set to, as the system writes it: "fr-CA". */
export const deviceLocale = (): string => getLocales()[0].languageTag;

/** The country of the device's region setting. Browsers may name none, or a continent ("es-419"). */
export function deviceRegion(): string {
  const region = getLocales()[0].regionCode ?? '';
  return /^[A-Z]{2}$/.test(region) ? region : 'CA';
}
