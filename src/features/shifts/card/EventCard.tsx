import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { EventActionButtons } from './EventActionButtons';
import { EventCardBase, type EventCardProps } from './EventCardBase';

interface Props extends EventCardProps {
  /** Stands at the right end. */
  rightContent?: ReactNode;
  /** Stands below the status. */
  marks?: ReactNode;
}

/** A shift in a list: when, who and where, in which state, and what it asks of the person. */
export function EventCard({ showAvatar = true, showName = true, ...card }: Props) {
  const { event, onPress } = card;
  return (
    <EventCardBase {...card} {...{ showAvatar, showName }} isVeiled={event.isCancelled}>
      {!!event.inlineActions?.length && (
        <EventActionButtons
          // Lists take a card that has left the screen for another shift.
          key={event._id}
          event={event}
          actions={event.inlineActions}
          customBackground
          hasPermissionToEdit
          {...(!onPress && { run: ignore })}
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
