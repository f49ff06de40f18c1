import { queryClient } from '@/http/queryClient';
import { withChanges } from '@/http/withChanges';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useWrite } from '@/http/useWrite';
import { eventQuery } from '../events/eventQuery';

/** Saves what the member of a shift has to say about it; an empty text takes the note away. */
export function useEmployeeNote(eventId: string, onSaved: () => void) {
  const query = eventQuery(eventId);
  return useWrite({
    write: (text: string) => eventsService.updateEmployeeNote(eventId, text),
    mayRepeat: true,
    invalidates: [query.queryKey],
    onDone: ({ employeeNote, employeeNoteAt }) => {
      // The dialog is gone before the shift comes anew.
      queryClient.setQueryData<{ events: ScheduleEventWithRelations[] }>(
        query.queryKey,
        (known) =>
          known && {
            events: known.events.map((event) =>
              withChanges(event, {
                employeeNote,
                employeeNoteAt,
              }),
            ),
          },
      );
      onSaved();
    },
  });
}
