import type { DateTime, Duration } from 'luxon';
import { useRef } from 'react';
import { findHours } from '@/features/clocking/findHours';
import type { Workplace } from '@/features/clocking/workplace/workplaceLists';
import { listKeys } from '@/features/shifts/events/eventKeys';
import { useWrite } from '@/http/useWrite';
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
  const sentBreakInM = useRef(0);
  return useWrite<[NewTimeEntry], unknown>({
    write: ({ startsAt, endsAt, breakTime, skillId = '', teamId = '', ...rest }) => {
      sentBreakInM.current = minutesOf(breakTime);
      return timesheetService.create({
        startsAt: startsAt.toMillis(),
        endsAt: endsAt.toMillis(),
        skillId,
        teamId,
        ...rest,
        settings: { breakPeriodInM: sentBreakInM.current },
      });
    },
    findAnswer: async (entry) => {
      const found = await findEntry(entry);
      const breakPeriodInM = minutesOf(entry.breakTime);
      // The same hours, of which the person has said something else since.
      if (found && breakPeriodInM !== sentBreakInM.current)
        await timesheetService.update(found._id, {
          breakPeriodInM,
          extraPaidTimeInM: findHours(found).preparationInM,
          inAt: found.startsAt,
          outAt: found.endsAt,
          inNote: '',
          outNote: '',
        });
      return found;
    },
    invalidates: listKeys,
    onDone,
  });
}
