import { queryClient } from '@/http/queryClient';
import { withChanges } from '@/http/withChanges';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useChange } from '@/ui/form/useChange';
import { eventQuery, loadShift } from '../events/eventQuery';

/**
 * Saves what the member of a shift has to say about it, of which they have `seen` so much: another device of theirs
 * may have said more. An empty text takes the note away.
 */
export function useEmployeeNote(eventId: string, seen: string, onSaved: () => void) {
  const query = eventQuery(eventId);
  return useChange<{ note: string }, ScheduleEvent, ScheduleEvent>({
    seen: { note: seen },
    load: () => loadShift(eventId),
    read: ({ employeeNote: note = '' }) => ({ note }),
    texts: ['note'],
    send: ({ note }) => eventsService.updateEmployeeNote(eventId, note),
    invalidates: [query.queryKey],
    onDone(saved) {
      // The dialog is gone before the shift comes anew.
      if (saved)
        queryClient.setQueryData<{ events: ScheduleEventWithRelations[] }>(
          query.queryKey,
          (known) =>
            known && {
              events: known.events.map((event) =>
                withChanges(event, {
                  employeeNote: saved.employeeNote,
                  employeeNoteAt: saved.employeeNoteAt,
                }),
              ),
            },
        );
      onSaved();
    },
  });
}
