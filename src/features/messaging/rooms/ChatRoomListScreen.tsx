/*
 * Shows the chat rooms that a typed search finds, and leads from there into one room or to the
 * screen where a room is created. The rooms and the ids of unread ones come from two separate
 * reads, which are joined here into one entry for each row. Archiving a room first passes through
 * a confirmation dialog, and only its confirmation starts the write.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ChatScreenRoute } from '@/routes/messaging';
import { useDialogsContext } from '@/http/DialogsContext';
import { NoResults } from '@/ui/display/NoResults';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { LongList } from '@/ui/list/LongList';
import { SearchBar } from '@/ui/SearchBar';
import { theme } from '@/ui/theme';
import { useTypedSearch } from '@/ui/useSearched';
import type { ChatScreenProps } from '../ChatNavigation';
import { useChatPrivacySettings } from '../useChatPrivacySettings';
import { refreshUnreadRooms, useUnreadChatRooms } from '../useUnreadChatRooms';
import { ChatListEmptyState } from './ChatListEmptyState';
import { ChatRoomRow } from './ChatRoomRow';
import { useArchiveRoom } from './useArchiveRoom';
import { useChatRooms } from './useChatRooms';

export function ChatRoomListScreen({ navigation }: ChatScreenProps<ChatScreenRoute.RoomList>) {
  const { t } = useTranslation();
  const { confirm } = useDialogsContext();
  const { canCreateChat } = useChatPrivacySettings().chatPrivacySettings;
  const [text, setText] = useState('');
  // The field shows `text` as it is typed, while the rooms and the choice of empty state follow
  // `search`, which is derived from it.
  const search = useTypedSearch(text);
  const { rooms, read } = useChatRooms(search);
  const { unreadRooms } = useUnreadChatRooms();
  const { run: archive } = useArchiveRoom();

  const confirmArchive = (roomId: string) =>
    confirm(() => void archive(roomId), {
      title: t('common:actionsheet.confirm_title'),
      message: t('chat:confirm_archive'),
      okLabel: t('shared:actions.confirm'),
      variant: 'error',
    });
  const refresh = async () => {
    // Not awaited, so the refresh ends with the answer for the rooms and does not wait for the
    // unread marks.
    void refreshUnreadRooms();
    await read.refresh();
  };
  // Stays undefined until there are rooms, which keeps "not known yet" apart from an empty list.
  // Until the unread ids are known, `!!undefined` makes each row count as read.
  const rows = rooms?.map((room, index) => ({
    room,
    isFirst: index === 0,
    unread: !!unreadRooms?.includes(room._id),
  }));
  return (
    <View style={styles.screen}>
      <NavigationOptions
        navigationOptions={{
          // `canCreateChat` falls back to false while the settings are unknown, so the button
          // appears only once they allow it.
          headerRight: () =>
            canCreateChat ? (
              <IconButton
                icon="material-community/plus"
                label={t('chat:create.title')}
                color={theme.colors.white}
                onPress={() => navigation.navigate(ChatScreenRoute.Manage)}
              />
            ) : undefined,
        }}
      />
      <SearchBar value={text} onChangeText={setText} />
      <LongList
        data={rows}
        read={{ ...read, refresh }}
        search={text}
        keyOf={({ room }) => room._id}
        renderRow={({ room, ...row }) => (
          <ChatRoomRow
            {...row}
            room={room}
            onPress={() => navigation.navigate(ChatScreenRoute.Room, { roomId: room._id })}
            onDelete={() => confirmArchive(room._id)}
          />
        )}
        empty={search ? <NoResults /> : <ChatListEmptyState />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white } });
