/*
 * Reads a shift and its offered actions by the id in the route, and hands both to the detail view.
 * Without an event a placeholder stands in its place.
 */
import type { OfShift } from '@/routes/shifts';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { useEventCommandContext } from '../commands/EventCommandContext';
import { useEvent } from '../events/useEvent';
import { useCloseAfterAlert } from '../events/useCloseAfterAlert';
import { useEventActions } from '../events/useEventActions';
import { EventDetail } from './EventDetail';

interface Props {
  route: { params: OfShift };
}

/** Opens a shift from wherever it is mentioned. */
export default function EventDetailScreen({ route }: Props) {
  const { eventId } = route.params;
  const closeAfterAlert = useCloseAfterAlert();
  const { dismissCommand } = useEventCommandContext();
  const { event, ...read } = useEvent({
    eventId,
    // A failed read also drops the command held in the shared context, before the screen is
    // closed, so that it does not outlive the screen.
    onError: () => {
      dismissCommand();
      closeAfterAlert();
    },
  });
  const offered = useEventActions(eventId);
  return event ? <EventDetail event={event} {...read} {...offered} /> : <NotLoaded />;
}
