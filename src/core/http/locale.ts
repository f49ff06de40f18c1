import { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';

/** The language of the texts; it is chosen before this module loads and stays for the whole run. */
export const currentLanguage = i18n.language;

/** The device's time zone, such as "America/Toronto". */
export const timeZone = DateTime.local({ zone: 'system' }).zoneName ?? 'UTC';

export const currentTimeZone = async (): Promise<string> => timeZone;
