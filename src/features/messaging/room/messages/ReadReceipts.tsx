import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { AvatarGroup } from '@/ui/display/AvatarGroup';
import { MemberAvatar } from '@/ui/people/MemberAvatar';

interface Props {
  viewerIds: string[];
  membersById: ReadonlyMap<string, ChatRoomMember>;
  onPress?: (viewerIds: string[]) => void;
}

/** The others who have read up to here. Its place stays free for the first of them. */
export function ReadReceipts({ viewerIds, membersById, onPress }: Props) {
  const { t } = useTranslation();
  const ownId = useCurrentMember()?._id;
  const viewers = viewerIds.flatMap((id) => (id === ownId ? [] : (membersById.get(id) ?? [])));
  if (!viewers.length) return <View style={styles.row} />;
  return (
    <Pressable
      role={onPress ? 'button' : undefined}
      aria-label={`${t('chat:listMembers.seen')}: ${viewers.map(({ fullName }) => fullName).join(', ')}`}
      disabled={!onPress}
      onPress={() => onPress?.(viewerIds)}
      hitSlop={12}
      style={styles.row}
    >
      <AvatarGroup max={3}>
        {viewers.map((member) => (
          <MemberAvatar key={member._id} member={member} />
        ))}
      </AvatarGroup>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-end', minHeight: 18, marginTop: 4 },
});
