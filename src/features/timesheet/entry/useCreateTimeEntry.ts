import type { DateTime } from 'luxon';
import { findHours } from '@/features/clocking/findHours';
import type { Workplace } from '@/features/clocking/workplace/workplaceLists';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { useShowCreated } from '@/features/shifts/events/useShowCreated';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useCreateOnce } from '@/ui/form/useCreateOnce';
import { timesheetService } from '../timesheetService';
import type { TimeEntryValues } from './TimeEntryRows';

type NewTimeEntry = Workplace & TimeEntryValues & { endsAt: DateTime; note: string };

/** Only managers can change these once they are entered. */
const settled = ['skillId', 'teamId', 'locationId', 'subLocationId', 'note'] as const;

/** Whether these hours stand in the timesheet. */
async function find({ startsAt, endsAt, skillId, teamId }: NewTimeEntry) {
  const [from, to] = [startsAt.toMillis(), endsAt.toMillis()];
  const { weeks } = await timesheetService.getGrouped(
    startsAt.startOf('day').toMillis(),
    endsAt.endOf('day').toMillis(),
  );
  const events = Object.values(weeks).flatMap(({ days }) =>
    Object.values(days).flatMap((day) => day.events),
  );
  return events.find(
    (event) =>
      event.fromTimeEntry &&
      event.startsAt === from &&
      event.endsAt === to &&
      event.skillId === skillId &&
      event.teamId === teamId,
  );
}

/** Enters the hours once, also when an answer is lost on the way. */
export function useCreateTimeEntry(onDone: () => void) {
  const showCreated = useShowCreated();
  return useCreateOnce<NewTimeEntry, ScheduleEventWithRelations>({
    async create({ startsAt, endsAt, breakTime, skillId = '', teamId = '', ...rest }) {
      await timesheetService.create({
        startsAt: startsAt.toMillis(),
        endsAt: endsAt.toMillis(),
        skillId,
        teamId,
        ...rest,
        settings: { breakPeriodInM: breakTime?.as('minutes') ?? 0 },
      });
      return undefined;
    },
    find,
    async change(event, { startsAt, endsAt, breakTime }) {
      await timesheetService.update(event._id, {
        inAt: startsAt.toMillis(),
        outAt: endsAt.toMillis(),
        breakPeriodInM: breakTime?.as('minutes') ?? 0,
        extraPaidTimeInM: findHours(event).preparationInM,
        inNote: '',
        outNote: '',
      });
      return event;
    },
    invalidates: listKeys,
    onDone(found, entry) {
      onDone();
      if (found && settled.some((name) => (found[name] ?? '') !== (entry[name] ?? '')))
        showCreated(found);
    },
  });
}
