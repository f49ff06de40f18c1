import { i18n } from './i18n';

/** The entry of the app's language in texts by language code, else the first one. */
export const getDeviceLocalizedValue = (texts: Record<string, string> | null | undefined): string =>
  texts?.[i18n.language] ?? Object.values(texts ?? {})[0] ?? '';
