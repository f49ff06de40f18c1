import { useRef } from 'react';
import { listKeys } from '@/features/shifts/events/eventKeys';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { useWrite } from '@/http/useWrite';
import { clockingService } from '../clockingService';
import type { Workplace } from '../workplace/workplaceLists';

export type UnplannedShift = Workplace & { note: string };

/** Creates a shift that starts now, once: after a lost answer, what the service has is not created again. */
export function useCreateFromPunch() {
  const startsAt = useRef(0);
  return useWrite<[UnplannedShift, (shift: ScheduleEvent) => void], ScheduleEvent>({
    write: ({ skillId = '', teamId = '', ...rest }) => {
      startsAt.current = Date.now();
      return clockingService.createFromPunch({
        startsAt: startsAt.current,
        skillId,
        teamId,
        ...rest,
      });
    },
    findAnswer: async ({ skillId, teamId, locationId }) => {
      const { events } = await eventsService.getToClock();
      return events.find(
        (event) =>
          event.fromPunch &&
          event.skillId === skillId &&
          event.teamId === teamId &&
          event.locationId === locationId &&
          Math.abs(event.startsAt - startsAt.current) < NUMBER_OF_MILLISECONDS_PER_MINUTE,
      );
    },
    invalidates: listKeys,
    onDone: (shift, _values, onCreated) => onCreated(shift),
  });
}
