/*
 * Lays out the hours of one shift: a titled frame with up to three sections, and the validation
 * status under it. The caller supplies the event and the clocking answer, and each section gets
 * the same pair. While there is no clocking, the frame holds NotLoaded instead, which takes the
 * error and the callback to ask again. The validation status needs the event alone, so it does not
 * wait for the clocking.
 */
import { StyleSheet, View } from 'react-native';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { EventDetailClockingSection } from './EventDetailClockingSection';
import { EventDetailClockingSectionWrapper } from './EventDetailClockingSectionWrapper';
import { EventDetailScheduledSection } from './EventDetailScheduledSection';
import { EventDetailTimesheetSection } from './EventDetailTimesheetSection';
import { EventDetailValidationStatus } from './EventDetailValidationStatus';
import type { useEventClocking } from './useEventClocking';

interface Props extends Omit<ReturnType<typeof useEventClocking>, 'isLoadingClocking'> {
  event: ScheduleEventWithRelations;
}

/** The hours of a shift, for who may know them. */
export function EventDetailHours({ event, clocking, error, refreshClocking }: Props) {
  // Pairing them here lets one check prove to the compiler that clocking is there for all three
  // sections.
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
          <View style={styles.coming}>
            <NotLoaded error={error} refresh={refreshClocking} />
          </View>
        )}
      </EventDetailClockingSectionWrapper>
      <EventDetailValidationStatus event={event} />
    </>
  );
}

const styles = StyleSheet.create({
  // As high as three sections: what stands below is about to be pressed.
  coming: { minHeight: 147 },
});
