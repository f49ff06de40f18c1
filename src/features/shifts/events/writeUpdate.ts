import { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

/** Who has changed a shift and when, as far as the service tells. */
export type Update = {
  by?: { fullName: string };
  at?: DateTime;
  change?: 'updatedBy' | 'shiftRefusedBy';
};

export const findLastUpdate = (now: ScheduleEventWithRelations): Update => ({
  by: now.updatedByMember ?? now.member,
  at: now.updatedAtDateTime,
});

export const writeUpdate = (
  { by, at = DateTime.local(), change = 'updatedBy' }: Update,
  formatDateAndTime: (instant: DateTime) => string,
): string | undefined =>
  by && i18n.t(`event:detail.${change}`, { name: by.fullName, date: formatDateAndTime(at) });
