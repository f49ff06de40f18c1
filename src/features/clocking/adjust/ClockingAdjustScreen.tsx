import { closeAfterAlert } from '@/features/shifts/events/closeAfterAlert';
import { useEvent } from '@/features/shifts/events/useEvent';
import type { ClockingAdjustParams, ClockingAdjustRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { AdjustClockingForm } from './AdjustClockingForm';

type Props = ScreenProps<ClockingAdjustParams, ClockingAdjustRoute.Adjust>;

/** A manager corrects the hours of a shift. */
export function ClockingAdjustScreen({ route, navigation }: Props) {
  const { event, error, refreshEvent } = useEvent({
    eventId: route.params.eventId,
    onError: () => closeAfterAlert(navigation),
  });
  if (!event) return <NotLoaded error={error} refresh={refreshEvent} />;
  return <AdjustClockingForm key={event._id} event={event} />;
}
