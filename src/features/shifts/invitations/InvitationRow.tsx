/*
 * Turns one entry of the invitation lists into a row, choosing the item for a member still to be
 * invited or the one for an answer. A sensor around the row reports when it comes into view, and
 * that flag is passed on to the lookup of the member's working hours. Inviting and the menu
 * options come from the actions that the list hands in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Member } from '@/model/organisation/Member';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { theme } from '@/ui/theme';
import { SwapEventCard } from '../card/SwapEventCard';
import { useEditRight } from '../events/useEditRight';
import { EventAnswerItem } from './EventAnswerItem';
import type { AnswersListEntry } from './findInvitations';
import { FutureInvitationItem } from './FutureInvitationItem';
import { InViewportSensor } from './InViewportSensor';
import type { InvitationActions } from './useInvitationActions';
import { useWorkingHours } from './useWorkingHours';

interface Props {
  event: ScheduleEventWithRelations;
  entry: AnswersListEntry;
  actions: InvitationActions;
  /** Whether somebody who will be invited can be invited at once. */
  canInvite: boolean;
}

/** One person in the lists of a shift's invitations. */
export function InvitationRow({ entry, ...row }: Props) {
  // The instanceof needs real Member instances: a plain object with the same fields would be taken
  // for an answer, have no member of its own and give no row.
  const member = entry instanceof Member ? entry : entry.member;
  // Lists take a row that has left the screen for somebody else.
  return member ? <PersonRow key={entry._id} {...row} entry={entry} member={member} /> : null;
}

function PersonRow({ event, entry, member, actions, canInvite }: Props & { member: Member }) {
  const canEdit = useEditRight()(event, true);
  // Turns true once and starts afresh for each entry, thanks to the key set in InvitationRow.
  // Otherwise a reused row would treat the next person as seen already.
  const [isSeen, setIsSeen] = useState(false);
  const workingHours = useWorkingHours(member._id, event.startsAtDateTime, isSeen);
  const shared = { member, workingHours, options: actions.optionsFor(entry) };
  // An earlier swap may have led to the shift.
  const offered =
    !(entry instanceof Member) && event.linkedEvents?.find(({ _id }) => _id === entry.eventId);
  // Those who come next share one time, the request's inviteMoreAt, so their rows name the same
  // date. The invite action takes a list of ids, hence the array around a single one.
  return (
    <InViewportSensor onSeen={() => setIsSeen(true)}>
      <View style={styles.row}>
        {entry instanceof Member ? (
          <FutureInvitationItem
            {...shared}
            isDraft={event.isDraft}
            willBeInvitedOn={event.request?.inviteMoreAt}
            forceInviteVisible={canInvite}
            onInviteMember={({ _id }) => actions.invite([_id])}
          />
        ) : (
          <>
            <EventAnswerItem
              {...shared}
              answer={entry}
              // Who offers a shift in exchange was not invited.
              isFallback={
                !entry.eventId && entry.getIsFallback(event.teamId, event.skillId, event.locationId)
              }
              showAdminAction={canEdit}
              showStatus={!event.hasSwapRequest}
            />
            {offered && <SwapEventCard event={offered} />}
          </>
        )}
      </View>
    </InViewportSensor>
  );
}

/**
 * The row has 16 of side padding itself, which matches the margin of -16 that EventInvitationsList
 * puts around its rows.
 */
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 16,
    paddingBottom: 4,
    borderTopWidth: 1,
    borderColor: theme.colors.grey[200],
  },
});
