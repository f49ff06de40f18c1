import { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';

/** Tells somebody whose change comes too late who was faster. */
export function describeChange(
  by: { fullName: string } | undefined,
  at: DateTime | undefined,
  formatDateAndTime: (instant: DateTime) => string,
): string {
  const date = formatDateAndTime(at ?? DateTime.local());
  return by
    ? i18n.t('event:detail.updatedBy', { name: by.fullName, date })
    : i18n.t('unexpectedError');
}
