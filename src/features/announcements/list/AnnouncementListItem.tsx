import { useCurrentMember } from '@/model/account/SessionContext';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { Announcement } from '@/model/scheduling/chat/Announcement';
import { MessageRow } from '@/ui/list/MessageRow';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { theme } from '@/ui/theme';

interface Props {
  isFirst: boolean;
  announcement: Announcement;
  seen: boolean;
  onPress: () => void;
  onDelete: (announcementId: string) => void;
}

export function AnnouncementListItem({ isFirst, announcement, seen, onPress, onDelete }: Props) {
  const nameOf = useNameOf();
  const member = useCurrentMember();
  const { _id, avatarMember, createdAtDateTime, createdByMemberId, customName, lastMessage } =
    announcement;
  const canArchive = !!member && (member.isAdmin || createdByMemberId === member._id);
  return (
    <MessageRow
      key={_id}
      avatar={<MemberAvatar member={avatarMember} size={50} />}
      title={customName || nameOf(announcement)}
      text={lastMessage?.message}
      date={createdAtDateTime}
      isFirst={isFirst}
      unreadColor={seen ? undefined : theme.colors.highlight.neutral}
      onPress={onPress}
      onArchive={canArchive ? () => onDelete(_id) : undefined}
    />
  );
}
