import { StyleSheet, View } from 'react-native';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { countOthers } from './countOthers';

interface Props {
  chatRoom: ChatRoomWithRelations;
  avatarSize: number;
}

/** One of the room's people, and how many more there are. */
export function ChatRoomAvatar({ chatRoom, avatarSize }: Props) {
  const ownId = useCurrentMember()?._id;
  const others = countOthers(chatRoom);
  const [first, second] = chatRoom.members ?? [];
  const shown = second?._id === ownId ? first : second;
  const size = Math.max(avatarSize / 3, 18);
  return (
    <View>
      <MemberAvatar member={shown ?? chatRoom.avatarMember} size={avatarSize} />
      {!!others && (
        <View style={[styles.badge, { minWidth: size, height: size, borderRadius: size / 2 }]}>
          <Text size={size / 2} weight="semiBold" allowFontScaling={false}>
            {others}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -2,
    end: -4,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.colors.white,
    backgroundColor: theme.colors.grey[200],
  },
});
