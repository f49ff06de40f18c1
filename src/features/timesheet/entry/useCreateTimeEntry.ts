import type { DateTime, Duration } from 'luxon';
import { useRef } from 'react';
import { findHours } from '@/features/clocking/findHours';
import type { Workplace } from '@/features/clocking/workplace/workplaceLists';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { useWrite } from '@/http/useWrite';
import { isSameValue } from '@/ui/form/isSameValue';
import { timesheetService } from '../timesheetService';
import type { TimeEntryValues } from './TimeEntryRows';

type NewTimeEntry = Workplace & TimeEntryValues & { endsAt: DateTime; note: string };

/** Whether these hours stand in the timesheet. */
async function findEntry({ startsAt, endsAt, skillId, teamId }: NewTimeEntry) {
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

const minutesOf = (length?: Duration): number => length?.as('minutes') ?? 0;

/** Enters the hours once, also when an answer is lost on the way. */
export function useCreateTimeEntry(onDone: () => void) {
  const sent = useRef<NewTimeEntry>(undefined);
  return useWrite<[NewTimeEntry], unknown>({
    write: (entry) => {
      sent.current = entry;
      const { startsAt, endsAt, breakTime, skillId = '', teamId = '', ...rest } = entry;
      return timesheetService.create({
        startsAt: startsAt.toMillis(),
        endsAt: endsAt.toMillis(),
        skillId,
        teamId,
        ...rest,
        settings: { breakPeriodInM: minutesOf(breakTime) },
      });
    },
    findAnswer: async (entry) => {
      const former = sent.current;
      const isElsewhere = former?.skillId !== entry.skillId || former?.teamId !== entry.teamId;
      const found = former && !isElsewhere ? await findEntry(former) : undefined;
      const readHours = ({ startsAt, endsAt, breakTime }: NewTimeEntry) => ({
        inAt: startsAt.toMillis(),
        outAt: endsAt.toMillis(),
        breakPeriodInM: minutesOf(breakTime),
      });
      // The same work, of whose hours the person has said something else since.
      if (former && found && !isSameValue(readHours(entry), readHours(former)))
        await timesheetService.update(found._id, {
          ...readHours(entry),
          extraPaidTimeInM: findHours(found).preparationInM,
          inNote: '',
          outNote: '',
        });
      return found;
    },
    invalidates: listKeys,
    onDone,
  });
}
