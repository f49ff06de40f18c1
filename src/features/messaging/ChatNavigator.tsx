import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import { type ChatParams, ChatScreenRoute } from '@/routes/messaging';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { screenLayout } from '@/ui/screenLayout';
import { ChatManageScreen } from './manage/ChatManageScreen';
import { ChatMembersListScreen } from './members/ChatMembersListScreen';
import { ChatMembersViewedListScreen } from './members/ChatMembersViewedListScreen';
import { ChatRoomInfoScreen } from './members/ChatRoomInfoScreen';
import { ChatRoomScreen } from './room/ChatRoomScreen';
import { ChatRoomListScreen } from './rooms/ChatRoomListScreen';
import { ChatContextProvider } from './socket/ChatContextProvider';

const Stack = createNativeStackNavigator<ChatParams>();

/** The tab of the chat, with its live connection. */
export default function ChatNavigator() {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <ChatContextProvider>
      {useIsFocused() && <StatusBar style="light" />}
      <Stack.Navigator screenLayout={screenLayout} screenOptions={headerBarStyle}>
        <Stack.Screen
          name={ChatScreenRoute.RoomList}
          component={ChatRoomListScreen}
          options={{ title: t('chat:title') }}
        />
        <Stack.Screen
          name={ChatScreenRoute.Room}
          component={ChatRoomScreen}
          options={{ headerShown: false }}
        />
        <Stack.Screen name={ChatScreenRoute.Manage} component={ChatManageScreen} />
        <Stack.Screen
          name={ChatScreenRoute.MembersViewedList}
          component={ChatMembersViewedListScreen}
          options={{ title: t('chat:listMembers.title') }}
        />
        <Stack.Screen
          name={ChatScreenRoute.MembersList}
          component={ChatMembersListScreen}
          options={{ title: t('chat:memberList.title') }}
        />
        <Stack.Screen
          name={ChatScreenRoute.RoomInfo}
          component={ChatRoomInfoScreen}
          options={{ title: t('chat:info.title') }}
        />
      </Stack.Navigator>
    </ChatContextProvider>
  );
}
