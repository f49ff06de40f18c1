/*
 * Draws the picture for a shift in a square box and lays up to three badges over its corners.
 * `Picture` lets a view model decide what to show from the shift, the company's settings and the
 * current member, while `Badges` reads the display properties that the shift carries. With
 * `onPress` the box is a button, without it mere decoration.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useCurrentMember } from '@/model/account/SessionContext';
import { EventIcon } from '@/model/scheduling/event/EventUiProperties';
import { ScheduleEventAvatarViewModel } from '@/model/scheduling/event/ScheduleEventAvatarViewModel';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useGroupSettings } from '@/session/company/useGroupSettings';
import { Avatar } from '@/ui/people/Avatar';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { EventBadge } from './EventBadge';
import { SplitAvatar } from './SplitAvatar';

/**
 * Box and pictures share this size, so the corners of the box are where the badges meet the
 * picture.
 */
const SIZE = 50;

interface Props {
  event: ScheduleEventWithRelations;
  onPress?: () => void;
}

/** Who works a shift, with the signs of its state around the picture. */
export function EventAvatar({ event, onPress }: Props) {
  // The badges come second because later siblings are drawn over earlier ones.
  const content = (
    <>
      <Picture event={event} />
      <Badges event={event} />
    </>
  );
  // Hidden from screen readers, as there is nothing to press.
  if (!onPress)
    return (
      <View aria-hidden style={styles.box}>
        {content}
      </View>
    );
  return (
    <Pressable
      role="button"
      aria-label={event.member?.fullName}
      onPress={onPress}
      style={styles.box}
    >
      {content}
    </Pressable>
  );
}

function Picture({ event }: Pick<Props, 'event'>) {
  const groupSettings = useGroupSettings();
  const currentMember = useCurrentMember();
  const picture = new ScheduleEventAvatarViewModel(event, groupSettings, currentMember)
    .avatarViewModel;
  // `kind` tells what the content is: a member for 'normal', the content of a plain avatar for
  // 'open'. After both checks the one with a left and a right half remains, and TypeScript relies
  // on that order to know its fields.
  if (picture.kind === 'normal') return <MemberAvatar member={picture.content} size={SIZE} />;
  if (picture.kind === 'open') return <Avatar size={SIZE}>{picture.content}</Avatar>;
  const { leftContent, rightContent } = picture;
  // The left half is either a text or a member, and SplitAvatar has a separate prop for each.
  const left =
    typeof leftContent === 'string' ? { leftText: leftContent } : { leftMember: leftContent };
  return <SplitAvatar size={SIZE} {...left} rightMember={rightContent} />;
}

function Badges({ event: { uiProperties } }: Pick<Props, 'event'>) {
  if (!uiProperties) return null;
  // A missing icon needs no check here, since EventBadge then renders nothing. The sign for
  // automatic scheduling is left out at the top right; the other two corners are not tested for
  // it.
  const { icon, iconColor, iconEffect } = uiProperties;
  const { marketIcon, marketIconColor } = uiProperties;
  const { secondaryIcon, secondaryIconColor, secondaryIconEffect } = uiProperties;
  return (
    <>
      {icon !== EventIcon.AUTO_SCHEDULE && (
        <EventBadge icon={icon} color={iconColor} effect={iconEffect} style={styles.topRight} />
      )}
      <EventBadge icon={marketIcon} color={marketIconColor} style={styles.bottomRight} />
      <EventBadge
        icon={secondaryIcon}
        color={secondaryIconColor}
        effect={secondaryIconEffect}
        style={styles.bottomLeft}
      />
    </>
  );
}

// Further in they would cover the initials.
const EDGE = -2;

/**
 * The negative edge moves a badge 2 points out of the box. This works because EventBadge is
 * positioned absolutely and takes the corner from its style.
 */
const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE },
  topRight: { top: EDGE, right: EDGE },
  bottomRight: { bottom: EDGE, right: EDGE },
  bottomLeft: { bottom: EDGE, left: EDGE },
});
