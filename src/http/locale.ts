import { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';

/** The language of the texts; it is chosen before this module loads and stays for the whole run. */
export const currentLanguage = i18n.language;

let zone: string | undefined;

/**
 * The device's time zone, such as "America/Toronto". Finding it out takes a slow phone a while: that
 * is left to the first request.
 */
export const timeZone = (): string =>
  (zone ??= DateTime.local({ zone: 'system' }).zoneName ?? 'UTC');
