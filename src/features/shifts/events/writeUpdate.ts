import { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

/** Who has changed a shift and when, as far as the service tells. */
export type Update = {
  by?: { fullName: string };
  at?: DateTime;
  change?: 'updatedBy' | 'shiftRefusedBy';
};

/** Hours are corrected without a word in the shift's own record. */
export function findLastUpdate(now: ScheduleEventWithRelations): Update {
  const { clockingWithRelations: hours, updatedAt = 0 } = now;
  const last = (hours?.updatedAt ?? 0) > updatedAt ? hours : now;
  return { by: last?.updatedByMember, at: last?.updatedAtDateTime };
}

/** For whoever was about to do something else with it. */
export function writeUpdate(
  { by, at = DateTime.local(), change = 'updatedBy' }: Update,
  formatDateAndTime: (instant: DateTime) => string,
): string | undefined {
  if (!by) return undefined;
  const update = i18n.t(`event:detail.${change}`, {
    name: by.fullName,
    date: formatDateAndTime(at),
  });
  return `${update}\n\n${i18n.t('changedMeanwhile')}`;
}
