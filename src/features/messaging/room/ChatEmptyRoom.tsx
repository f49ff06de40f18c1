import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import { Text } from '@/ui/Text';
import { ChatRoomAvatar } from '../rooms/ChatRoomAvatar';

/** In place of messages while nobody has written any. */
export function ChatEmptyRoom({ chatRoom }: { chatRoom: ChatRoomWithRelations }) {
  const { getLocalizedValue } = useLocalization();
  return (
    <View style={styles.column}>
      <ChatRoomAvatar chatRoom={chatRoom} avatarSize={100} />
      <Text weight="medium" size={22} style={styles.text}>
        {getLocalizedValue(chatRoom.descriptions)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 16, padding: 24 },
  text: { textAlign: 'center' },
});
