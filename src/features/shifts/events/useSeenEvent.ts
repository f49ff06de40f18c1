import { useState } from 'react';
import { queryClient } from '@/http/queryClient';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { eventQuery } from './eventQuery';

/**
 * The shift as it was when its screen opened: nobody notices how it changes behind a list or a form. Who has
 * been told that others have changed it looks again.
 */
export function useSeenEvent<Event extends ScheduleEvent | undefined>(event: Event) {
  const [seen, setSeen] = useState<Event | undefined>(event);
  if (event && !seen) setSeen(event);
  function lookAgain() {
    const { queryKey } = eventQuery(event?._id ?? '');
    // What has just been loaded may reach the screen around only after the next drawing.
    setSeen(queryClient.getQueryData<{ events: Event[] }>(queryKey)?.events[0]);
  }
  return { seen: seen ?? event, lookAgain };
}
