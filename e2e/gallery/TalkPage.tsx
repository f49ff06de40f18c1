import { View } from 'react-native';
import { arrangeMessages } from '@/features/messaging/room/messages/arrangeMessages';
import { ChatMessageView } from '@/features/messaging/room/messages/ChatMessageView';
import { ChatRoomRow } from '@/features/messaging/rooms/ChatRoomRow';
import { deserialize } from '@/http/deserialize';
import { ChatMessage } from '@/model/scheduling/chat/ChatMessage';
import { ChatRoomMember, ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import { LongList } from '@/ui/list/LongList';
import { theme } from '@/ui/theme';
import { Company } from './CardsPage';

const HOUR = 3_600_000;
const now = Date.now();
const nothing = () => undefined;

const texts = [
  'Merci!',
  'Who can open on Saturday? I have to be at school until ten, and nobody else has the keys.',
  'Le nouvel horaire est sur example.com/horaire',
];
const members = Array.from({ length: 2000 }, (_, i) =>
  deserialize(ChatRoomMember, {
    _id: `member-${i}`,
    fName: `Anne-${i}`,
    lName: 'Roy',
    chatRoomViewedAt: now - i * 2 * HOUR,
  }),
);
const messages = Array.from({ length: 5000 }, (_, i) =>
  deserialize(ChatMessage, {
    _id: `message-${i}`,
    memberId: `member-${Math.floor(i / 2) % 50}`,
    memberName: `Anne-${Math.floor(i / 2) % 50} Roy`,
    message: texts[i % texts.length],
    createdAt: now - i * HOUR,
  }),
);
const rooms = Array.from({ length: 2000 }, (_, i) =>
  deserialize(ChatRoomWithRelations, {
    _id: `room-${i}`,
    customName: `Room ${i}`,
    createdAt: now,
    createdByMemberId: i % 3 ? '' : 'me',
    members: members.slice(i % 1900, (i % 1900) + 100),
    lastMessage: messages[i],
  }),
);

const style = { flex: 1, backgroundColor: theme.colors.white };

/** A room of a large company, in which people have talked for months. */
export const TalkPage = () => (
  <Company>
    <View style={style}>
      <LongList
        fromEnd
        data={arrangeMessages(messages, members, 'member-0')}
        keyOf={({ message }) => message._id}
        renderRow={(row) => (
          <ChatMessageView
            row={row}
            members={members}
            onImageSelected={nothing}
            onPressReceipts={nothing}
          />
        )}
      />
    </View>
  </Company>
);

export const RoomsPage = () => (
  <Company>
    <View style={style}>
      <LongList
        data={rooms}
        keyOf={({ _id }) => _id}
        renderRow={(room) => (
          <ChatRoomRow
            room={room}
            isFirst={room === rooms[0]}
            unread={false}
            onPress={nothing}
            onDelete={nothing}
          />
        )}
      />
    </View>
  </Company>
);
