import { listKeys } from '@/features/shifts/events/eventKeys';
import { useShowCreated } from '@/features/shifts/events/useShowCreated';
import { QuestionError } from '@/http/QuestionError';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { eventsService } from '@/model/scheduling/event/eventsService';
import { useCreate } from '@/ui/form/useCreate';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { clockingService } from '../clockingService';
import type { Workplace } from '../workplace/workplaceLists';

export type UnplannedShift = Workplace & { note: string };

/**
 * Creates a shift that starts now. Who works on it can neither change nor delete it: one that is there after
 * a lost answer is shown as it is.
 */
export function useCreateFromPunch(onDone: (shift: ScheduleEvent, values: UnplannedShift) => void) {
  const showCreated = useShowCreated();
  const close = useCloseScreen('stack');
  return useCreate<UnplannedShift, ScheduleEvent>({
    async load() {
      const { events, timer } = await eventsService.getToClock();
      // Since the form was opened, work may have begun on another device: its clock stands beneath.
      if (timer?.isAtWork) throw new QuestionError(close);
      return events;
    },
    isFrom: (event, { skillId, teamId, locationId }) =>
      !!event.fromPunch &&
      event.skillId === skillId &&
      event.teamId === teamId &&
      event.locationId === locationId,
    async write({ skillId = '', teamId = '', ...rest }, [made]) {
      if (made) showCreated(made);
      const startsAt = Date.now();
      return made ?? clockingService.createFromPunch({ startsAt, skillId, teamId, ...rest });
    },
    invalidates: listKeys,
    onDone: (shift, values) => shift && onDone(shift, values),
  });
}
