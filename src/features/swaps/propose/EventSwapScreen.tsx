import { useEvent } from '@/features/shifts/events/useEvent';
import type { ScreenProps } from '@/routes/main';
import type { EventDetailModalRoute, EventDetailParams } from '@/routes/shifts';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { EventSwapContent } from './EventSwapContent';

/** Opens the request for a swap above its shift. */
export default function EventSwapScreen({
  route: { params },
}: ScreenProps<EventDetailParams, EventDetailModalRoute.Swap>) {
  const { event, answeredAt, error, refreshEvent } = useEvent(params);
  return event && answeredAt ? (
    <EventSwapContent event={event} />
  ) : (
    <NotLoaded error={error} refresh={refreshEvent} leadsBack />
  );
}
