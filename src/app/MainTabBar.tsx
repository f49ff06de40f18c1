import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsMutating } from '@tanstack/react-query';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { AndroidPlatform } from '@/startup/platform';
import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';
import { LazyDashboardStack } from '@/features/home/dashboard/LazyDashboardStack';
import { useNotifsUnreadCount } from '@/features/home/notifications/useNotifsUnreadCount';
import { useChatPrivacySettings } from '@/features/messaging/useChatPrivacySettings';
import { useUnreadChatRooms } from '@/features/messaging/useUnreadChatRooms';
import { useTranslation } from '@/i18n/useTranslation';
import { useMember } from '@/model/organisation/members/useMember';
import { setBadgeCount } from '@/platform/notifications';
import { countText } from '@/ui/display/countText';
import { Icon } from '@/ui/Icon';
import { lazyScreen } from '@/ui/lazyScreen';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { barredScreenLayout } from '@/ui/screenLayout';
import { theme } from '@/ui/theme';
import { type MainTabBarParams, MainTabBarRoute } from '@/routes/main';
import { useStoreReview } from './useStoreReview';

const { colors } = theme;

const ChatNavigator = lazyScreen(() => import('@/features/messaging/ChatNavigator'));
const NotificationsStack = lazyScreen(
  () => import('@/features/home/notifications/NotificationsStack'),
);
const ScheduleStack = lazyScreen(() => import('@/features/home/schedule/ScheduleStack'));
const SettingsStack = lazyScreen(() => import('./SettingsStack'));

const Tab = createBottomTabNavigator<MainTabBarParams>();

const iconNamed =
  (name: string) =>
  ({ color, size }: { color: string; size: number }) => (
    <Icon name={name} color={color} size={size} />
  );

/** The bar shows no names: these are for screen readers, the count included. */
function tabOptions(title: string, count = 0) {
  const tabBarBadge = countText(count);
  return {
    title,
    tabBarBadge,
    tabBarAccessibilityLabel: tabBarBadge ? `${title}, ${tabBarBadge}` : title,
  };
}

/** The five areas of the app. */
export function MainTabBar() {
  const { t, i18n } = useTranslation();
  const group = useCurrentGroup();
  const { unreadRoomsCount } = useUnreadChatRooms();
  const { notifsCount } = useNotifsUnreadCount();
  const { chatPrivacySettings, isChatUnknown } = useChatPrivacySettings();
  const signedIn = useCurrentMember();
  const { member = signedIn } = useMember(signedIn?._id, { isLater: true });
  const isUploadingAvatar = useIsMutating({ mutationKey: ['update-avatar'] }) > 0;
  useStoreReview();

  const hasChat = chatPrivacySettings.hideChat === false;
  const chatCount = hasChat || isChatUnknown ? unreadRoomsCount : 0;
  useEffect(() => {
    // With 0 Android takes away the messages that have come meanwhile.
    if (chatCount === undefined || notifsCount === undefined) return;
    void setBadgeCount(Math.max(0, chatCount + notifsCount));
  }, [chatCount, notifsCount]);

  const company = group?.getLocalizedName(i18n.language) ?? '';
  return (
    <Tab.Navigator
      screenLayout={barredScreenLayout}
      // A press that takes longer means the same.
      screenListeners={({ navigation, route }) => ({
        tabLongPress: () => navigation.navigate(route.name),
      })}
      screenOptions={{
        headerShown: false,
        tabBarShowLabel: false,
        tabBarActiveTintColor: colors.primary[500],
        tabBarInactiveTintColor: colors.grey[600],
        tabBarStyle: { backgroundColor: colors.white, ...theme.shadows.ios },
        // In the middle of the bar, since no label stands below it.
        tabBarIconStyle: { width: 20, height: 24, marginTop: 7 },
        tabBarBadgeStyle: styles.badge,
      }}
    >
      <Tab.Screen
        name={MainTabBarRoute.Dashboard}
        options={{ ...tabOptions(company), tabBarIcon: iconNamed('custom/dashboard') }}
        component={LazyDashboardStack}
      />
      <Tab.Screen
        name={MainTabBarRoute.Schedule}
        options={{
          ...tabOptions(t('schedule:title')),
          tabBarIcon: iconNamed('material-community/calendar-blank-outline'),
        }}
        component={ScheduleStack}
      />
      <Tab.Screen
        name={MainTabBarRoute.Notifications}
        options={{
          ...tabOptions(t('notifications:title'), notifsCount),
          tabBarIcon: iconNamed('custom/notification'),
        }}
        component={NotificationsStack}
      />
      {hasChat && (
        <Tab.Screen
          name={MainTabBarRoute.Chat}
          options={{
            ...tabOptions(t('chat:title'), chatCount),
            tabBarIcon: iconNamed('custom/message'),
            tabBarHideOnKeyboard: AndroidPlatform,
          }}
          component={ChatNavigator}
        />
      )}
      <Tab.Screen
        name={MainTabBarRoute.Settings}
        options={{
          ...tabOptions(t('settings:title')),
          // Where the chat may come, the place stays free: the tabs would move under the thumb.
          tabBarItemStyle: isChatUnknown && styles.besideChat,
          tabBarIcon: ({ focused }) =>
            isUploadingAvatar ? (
              <ActivityIndicator />
            ) : (
              <MemberAvatar member={member} size={32} style={focused && styles.openAvatar} />
            ),
        }}
        component={SettingsStack}
      />
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  besideChat: { marginStart: '20%' },
  // Its picture cannot take the colour of the open tab.
  openAvatar: { borderWidth: 2, borderColor: colors.primary[500] },
  badge: {
    // Beside the icon rather than upon it.
    top: -8,
    start: 14,
    end: 'auto',
    height: 16,
    minWidth: 16,
    maxWidth: 40,
    fontSize: 10,
    lineHeight: 16,
    fontWeight: 'bold',
    backgroundColor: colors.highlight.high,
  },
});
