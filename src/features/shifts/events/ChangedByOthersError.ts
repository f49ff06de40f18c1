import { DateTime } from 'luxon';
import { HttpError } from '@/http/HttpError';
import { i18n } from '@/i18n/i18n';

/** Refuses a change that comes too late, as the service should, and says who was faster. */
export class ChangedByOthersError extends HttpError {
  constructor(
    by: { fullName: string } | undefined,
    at: DateTime | undefined,
    formatDateAndTime: (instant: DateTime) => string,
    change: 'updatedBy' | 'shiftRefusedBy' = 'updatedBy',
  ) {
    const date = formatDateAndTime(at ?? DateTime.local());
    const message = by
      ? i18n.t(`event:detail.${change}`, { name: by.fullName, date })
      : i18n.t('unexpectedError');
    super(message, 409, { message });
  }
}
