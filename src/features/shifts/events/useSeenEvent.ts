import { useState } from 'react';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';

/**
 * The shift as it was when its screen opened: nobody notices how it changes behind a list or a form. Who has
 * been told that others have changed it looks again.
 */
export function useSeenEvent<Event extends ScheduleEvent | undefined>(event: Event) {
  const [seen, setSeen] = useState<Event | undefined>(event);
  if (event && !seen) setSeen(event);
  return { seen: seen ?? event, lookAgain: () => setSeen(undefined) };
}
