import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import type { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { SectionedList } from '../list/SectionedList';
import { Text } from '../Text';
import { theme } from '../theme';
import { AnnouncementMemberRow } from './AnnouncementMemberRow';

interface Props {
  seen: readonly ChatRoomMember[];
  notSeen: readonly ChatRoomMember[];
}

/** Who has seen something, and who has not. */
export function SeenMembersList({ seen, notSeen }: Props) {
  const { t } = useTranslation();
  const section = (header: string, members: readonly ChatRoomMember[], isSeen: boolean) => ({
    header,
    data: members.map((member, place) => ({
      _id: member._id,
      member,
      isFirst: place === 0,
      seenAt: isSeen ? member.chatRoomViewedAt : undefined,
    })),
  });
  const sections = [
    section(t('chat:listMembers.seen'), seen, true),
    section(t('chat:listMembers.notSeen'), notSeen, false),
  ].filter(({ data }) => data.length);
  return (
    <SectionedList
      sections={sections}
      renderSectionHeader={(header) => (
        <Text role="heading" size={12} weight="medium" color={grey[700]} style={styles.header}>
          {header}
        </Text>
      )}
      renderItem={({ _id, ...row }) => <AnnouncementMemberRow {...row} />}
    />
  );
}

const { grey, white } = theme.colors;

const styles = StyleSheet.create({
  header: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: grey[200],
    backgroundColor: white,
  },
});
