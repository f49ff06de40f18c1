/*
 * Stacks the facts about a shift in a fixed order, with the actions that belong to the card among
 * and below them. Header, time, recurrence and place are drawn from the start; the rest waits
 * behind a placeholder until the parent says that everything has settled. The rows get the event
 * and decide for themselves what to show, so the card holds no state.
 */
import { StyleSheet, View } from 'react-native';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { EventActionButtons } from '../card/EventActionButtons';
import type { EventActionItem } from '../card/arrangeActions';
import { BreakRows } from './BreakRows';
import { EmployeeNoteRow } from './EmployeeNoteRow';
import { EventInfoHeader } from './EventInfoHeader';
import { MoreInfo } from './MoreInfo';
import { PublicationRow } from './PublicationRow';
import { QualificationsRow, type Requirements } from './QualificationsRow';
import { ReasonRows } from './ReasonRows';
import { StatusRow } from './StatusRow';
import { LocationRow, PremiumsRow, RecurrenceRow, ReplacesRow, TimeRow } from './whatWhenWhere';

interface Props {
  event: ScheduleEventWithRelations;
  requirements: Requirements;
  statusActions: readonly EventActionItem[];
  /**
   * What is left for the foot of the card. When it is empty the buttons are left out altogether,
   * and so is their margin.
   */
  moreActions: readonly EventActionItem[];
  hasPermissionToEdit: boolean;
  /** Until everything is there, only what will keep its place is shown. */
  isSettled: boolean;
}

/** All that is known about a shift, one fact below the other. */
export function EventInfoCard({
  event,
  requirements,
  statusActions,
  moreActions,
  hasPermissionToEdit,
  isSettled,
}: Props) {
  // The status row and the buttons at the foot take the same event and edit right. Spreading one
  // object keeps the two from drifting apart.
  const actions = { event, hasPermissionToEdit };
  return (
    <View style={styles.card}>
      <EventInfoHeader event={event} />
      <ReplacesRow event={event} />
      <TimeRow event={event} />
      <RecurrenceRow event={event} />
      <LocationRow event={event} />
      {isSettled ? (
        <>
          <PublicationRow event={event} />
          <PremiumsRow event={event} />
          <QualificationsRow event={event} requirements={requirements} />
          <StatusRow {...actions} actions={statusActions} />
          <BreakRows event={event} />
          <ReasonRows event={event} />
          <EmployeeNoteRow event={event} />
          <MoreInfo event={event} />
          {moreActions.length > 0 && (
            <EventActionButtons
              {...actions}
              vertical
              actions={moreActions}
              style={styles.actions}
            />
          )}
        </>
      ) : (
        <NotLoaded />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16 },
  actions: { marginTop: 10 },
});
