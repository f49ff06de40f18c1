import { useCloseAfterAlert } from '@/features/shifts/events/useCloseAfterAlert';
import { useEvent } from '@/features/shifts/events/useEvent';
import { useOpenedAt } from '@/http/useOpenedAt';
import type { ClockingAdjustParams, ClockingAdjustRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { AdjustClockingForm } from './AdjustClockingForm';

type Props = ScreenProps<ClockingAdjustParams, ClockingAdjustRoute.Adjust>;

/** A manager corrects the hours of a shift. */
export function ClockingAdjustScreen({ route }: Props) {
  const openedAt = useOpenedAt();
  const { event, answeredAt, error, refreshEvent } = useEvent({
    eventId: route.params.eventId,
    staleTime: 0,
    onError: useCloseAfterAlert(),
  });
  if (!event || answeredAt < openedAt) return <NotLoaded error={error} refresh={refreshEvent} />;
  return <AdjustClockingForm key={event._id} event={event} />;
}
