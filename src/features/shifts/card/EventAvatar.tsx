import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCurrentMember } from '@/model/account/SessionContext';
import { EventIcon } from '@/model/scheduling/event/EventUiProperties';
import { ScheduleEventAvatarViewModel } from '@/model/scheduling/event/ScheduleEventAvatarViewModel';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useGroupSettings } from '@/session/company/useGroupSettings';
import { Avatar } from '@/ui/people/Avatar';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { EventBadge } from './EventBadge';
import { SplitAvatar } from './SplitAvatar';

interface Props {
  event: ScheduleEventWithRelations;
  size?: number;
  hideIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** Who works a shift, with the signs of its state around the picture. */
export function EventAvatar({ event, size = 50, hideIcon = false, style, onPress }: Props) {
  const content = (
    <>
      <Picture event={event} size={size} />
      {!hideIcon && <Badges event={event} />}
    </>
  );
  const box = [{ width: size, height: size }, style];
  if (!onPress)
    return (
      <View aria-hidden style={box}>
        {content}
      </View>
    );
  return (
    <Pressable role="button" aria-label={event.member?.fullName} onPress={onPress} style={box}>
      {content}
    </Pressable>
  );
}

function Picture({ event, size }: { event: ScheduleEventWithRelations; size: number }) {
  const groupSettings = useGroupSettings();
  const currentMember = useCurrentMember();
  const picture = new ScheduleEventAvatarViewModel(event, groupSettings, currentMember)
    .avatarViewModel;
  if (picture.kind === 'normal') return <MemberAvatar member={picture.content} size={size} />;
  if (picture.kind === 'open') return <Avatar size={size}>{picture.content}</Avatar>;
  const { leftContent, rightContent } = picture;
  const left =
    typeof leftContent === 'string' ? { leftText: leftContent } : { leftMember: leftContent };
  return <SplitAvatar size={size} {...left} rightMember={rightContent} />;
}

function Badges({ event: { uiProperties } }: { event: ScheduleEventWithRelations }) {
  if (!uiProperties) return null;
  const { icon, iconColor, iconEffect } = uiProperties;
  const { marketIcon, marketIconColor } = uiProperties;
  const { secondaryIcon, secondaryIconColor, secondaryIconEffect } = uiProperties;
  return (
    <>
      {icon !== EventIcon.AUTO_SCHEDULE && (
        <EventBadge icon={icon} color={iconColor} effect={iconEffect} style={corners.topRight} />
      )}
      <EventBadge icon={marketIcon} color={marketIconColor} style={corners.bottomRight} />
      <EventBadge
        icon={secondaryIcon}
        color={secondaryIconColor}
        effect={secondaryIconEffect}
        style={corners.bottomLeft}
      />
    </>
  );
}

// Further in they would cover the initials.
const EDGE = -2;

const corners = StyleSheet.create({
  topRight: { top: EDGE, right: EDGE },
  bottomRight: { bottom: EDGE, right: EDGE },
  bottomLeft: { bottom: EDGE, left: EDGE },
});
