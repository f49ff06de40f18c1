import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { ActionCode } from '../commands/ActionCode';
import { EventActionButtons } from './EventActionButtons';
import { EventCardBase, type EventCardProps } from './EventCardBase';

interface Props extends EventCardProps {
  showDate?: boolean;
  showStatus?: boolean;
  /** Stands at the right end. */
  rightContent?: ReactNode;
  /** Stands below the status. */
  marks?: ReactNode;
  onActionSuccess?: (actionCode: ActionCode) => void;
}

/** A shift in a list: when, who and where, in which state, and what it asks of the person. */
export function EventCard({
  showAvatar = true,
  showName = true,
  showStatus = true,
  onActionSuccess,
  ...card
}: Props) {
  const { event, onPress } = card;
  return (
    <EventCardBase {...card} {...{ showAvatar, showName, showStatus }} isVeiled={event.isCancelled}>
      {!!event.inlineActions?.length && (
        <EventActionButtons
          // Lists take a card that has left the screen for another shift.
          key={event._id}
          event={event}
          actions={event.inlineActions}
          customBackground
          hasPermissionToEdit
          onPressAction={onPress ? undefined : ignore}
          onSuccess={onActionSuccess}
          style={[styles.actions, !onPress && styles.untouchable]}
        />
      )}
    </EventCardBase>
  );
}

const ignore = () => undefined;

const styles = StyleSheet.create({
  actions: { paddingHorizontal: 12, paddingBottom: 12 },
  untouchable: { pointerEvents: 'none' },
});
