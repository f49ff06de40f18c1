import { DateTime } from 'luxon';
import { i18n } from '@/i18n/i18n';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';

/** Who has changed a shift and when, as far as the service tells. */
export type Update = {
  by?: { fullName: string };
  at?: DateTime;
  change?: 'updatedBy' | 'shiftRefusedBy' | 'working';
};

/** Hours are corrected without a word in the shift's own record. */
export function findLastUpdate(now: ScheduleEventWithRelations): Update {
  const { clockingWithRelations: hours, updatedAt = 0 } = now;
  const last = (hours?.updatedAt ?? 0) > updatedAt ? hours : now;
  return { by: last?.updatedByMember, at: last?.updatedAtDateTime };
}

/**
 * The same, unless it is what the person has seen: who clocks in or answers updates no shift. That somebody is at
 * work since is the greater news.
 */
export function findNewUpdate(now: ScheduleEventWithRelations, seen?: ScheduleEvent): Update {
  if (now.clocking?.isWorking && seen?.isComplete && !seen.clocking?.in?.at)
    return { by: now.member, change: 'working' };
  const isSeen =
    now.updatedAt === seen?.updatedAt && now.clocking?.updatedAt === seen?.clocking?.updatedAt;
  const update = findLastUpdate(now);
  return isSeen && update.at ? {} : update;
}

/** For whoever was about to do something else with it. */
export function writeUpdate(
  { by, at = DateTime.local(), change = 'updatedBy' }: Update,
  formatDateAndTime: (instant: DateTime) => string,
): string | undefined {
  if (!by) return undefined;
  const update =
    change === 'working'
      ? `${by.fullName}: ${i18n.t('event:text.WORKING')}`
      : i18n.t(`event:detail.${change}`, { name: by.fullName, date: formatDateAndTime(at) });
  return `${update}\n\n${i18n.t('changedMeanwhile')}`;
}
