import { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';

/** The language of the texts; it is chosen before this module loads and stays for the whole run. */
export const currentLanguage = i18n.language;

/** The name of the zone where the device is now, such as "America/Toronto". */
export const timeZone = (): string => DateTime.local({ zone: 'system' }).zoneName ?? 'UTC';
