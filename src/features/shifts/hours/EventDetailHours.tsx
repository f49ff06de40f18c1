import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { EventDetailClockingSection } from './EventDetailClockingSection';
import { EventDetailClockingSectionWrapper } from './EventDetailClockingSectionWrapper';
import { EventDetailScheduledSection } from './EventDetailScheduledSection';
import { EventDetailTimesheetSection } from './EventDetailTimesheetSection';
import { EventDetailValidationStatus } from './EventDetailValidationStatus';
import { useEventClocking } from './useEventClocking';

/** The hours of a shift, for who may know them. */
export function EventDetailHours({ event }: { event: ScheduleEventWithRelations }) {
  const { clocking, error, refreshClocking } = useEventClocking(event._id);
  const hours = clocking && { event, clocking };
  return (
    <>
      <EventDetailClockingSectionWrapper>
        {hours ? (
          <>
            <EventDetailScheduledSection {...hours} />
            {event.isClockingEnabled && !event.fromTimeEntry && (
              <EventDetailClockingSection {...hours} />
            )}
            <EventDetailTimesheetSection {...hours} />
          </>
        ) : (
          <NotLoaded error={error} refresh={refreshClocking} />
        )}
      </EventDetailClockingSectionWrapper>
      <EventDetailValidationStatus event={event} />
    </>
  );
}
