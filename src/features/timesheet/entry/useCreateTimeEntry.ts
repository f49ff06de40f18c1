/*
 * Enters new hours, and recognises an entry that already exists so that it is not made twice. The
 * days of the entry are loaded, isFrom picks out the event that matches it, and write then updates
 * that event or creates one. Once done, an existing event is shown if it differs from the entry in
 * something the update does not send.
 */
import type { DateTime } from 'luxon';
import { findHours } from '@/features/clocking/findHours';
import type { Workplace } from '@/features/clocking/workplace/workplaceLists';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { useShowCreated } from '@/features/shifts/events/useShowCreated';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useCreate } from '@/ui/form/useCreate';
import { timesheetService } from '../timesheetService';
import type { TimeEntryValues } from './TimeEntryRows';

/**
 * Narrows the optional end of TimeEntryValues to a required one: new hours must be finished.
 */
type NewTimeEntry = Workplace & TimeEntryValues & { endsAt: DateTime; note: string };

/** Only managers can change these once they are entered. */
const settled = ['skillId', 'teamId', 'locationId', 'subLocationId', 'note'] as const;

/** What stands in the timesheet on the days of the entry. */
async function load({ startsAt, endsAt }: NewTimeEntry) {
  // Whole days are asked for, so an entry from 22:00 to 6:00 covers both days it touches.
  const { weeks } = await timesheetService.getGrouped(
    startsAt.startOf('day').toMillis(),
    endsAt.endOf('day').toMillis(),
  );
  return Object.values(weeks).flatMap(({ days }) =>
    Object.values(days).flatMap(({ events }) => events),
  );
}

/** Enters hours. Whatever only managers could still correct of them after a lost answer is shown as it is. */
export function useCreateTimeEntry(onDone: () => void) {
  const showCreated = useShowCreated();
  const ownId = useCurrentMember()?._id;
  return useCreate<NewTimeEntry, ScheduleEventWithRelations>({
    load,
    // Times must agree to the millisecond. Break, note and location are not compared, so an event
    // that differs in those still counts as this entry.
    isFrom: (event, { startsAt, endsAt, skillId, teamId }) =>
      !!event.fromTimeEntry &&
      event.createdByMemberId === ownId &&
      event.startsAt === startsAt.toMillis() &&
      event.endsAt === endsAt.toMillis() &&
      event.skillId === skillId &&
      event.teamId === teamId,
    async write({ startsAt, endsAt, breakTime, skillId = '', teamId = '', ...rest }, [made]) {
      const [from, to] = [startsAt.toMillis(), endsAt.toMillis()];
      const breakPeriodInM = breakTime?.as('minutes') ?? 0;
      // Creating again would enter the same hours twice. The update carries the times and the
      // break, and repeats the preparation already found on the event so that it is not lost.
      if (made)
        await timesheetService.update(made._id, {
          inAt: from,
          outAt: to,
          breakPeriodInM,
          extraPaidTimeInM: findHours(made).preparationInM,
          inNote: '',
          outNote: '',
        });
      else
        await timesheetService.create({
          startsAt: from,
          endsAt: to,
          skillId,
          teamId,
          ...rest,
          settings: { breakPeriodInM },
        });
    },
    invalidates: listKeys,
    onDone(made, entry) {
      onDone();
      // Both sides get the same default, so a value missing on both is no difference. Without an
      // existing event there is nothing to compare, as everything was sent with the creation.
      if (made && settled.some((name) => (made[name] ?? '') !== (entry[name] ?? '')))
        showCreated(made);
    },
  });
}
