import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { type AnnouncementParams, AnnouncementRoute } from '@/routes/messaging';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { screenLayout } from '@/ui/screenLayout';
import { AnnouncementCreateScreen } from './create/AnnouncementCreateScreen';
import { AnnouncementDetailScreen } from './detail/AnnouncementDetailScreen';
import { AnnouncementListScreen } from './list/AnnouncementListScreen';
import { AnnouncementMembersScreen } from './members/AnnouncementMembersScreen';
import { AnnouncementPollMembersScreen } from './members/AnnouncementPollMembersScreen';

const Stack = createNativeStackNavigator<AnnouncementParams>();

/** What the company tells its people. It opens at the list, or at one announcement alone. */
export default function AnnouncementNavigator({
  navigation: { goBack },
}: ScreenProps<MainParams, MainNavigatorRoute.Announcement>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={({ navigation, route }) => ({
          ...headerBarStyle,
          title: t('announcement:list.title'),
          ...(navigation.getState().routes[0]?.key === route.key && {
            headerLeft: closeWith(goBack),
          }),
        })}
      >
        <Stack.Screen name={AnnouncementRoute.List} component={AnnouncementListScreen} />
        <Stack.Screen
          name={AnnouncementRoute.Detail}
          component={AnnouncementDetailScreen}
          // Browsers let a long title run into the button beside it otherwise.
          options={{ headerBackButtonDisplayMode: 'default' }}
        />
        <Stack.Screen
          name={AnnouncementRoute.Create}
          component={AnnouncementCreateScreen}
          options={{ title: t('announcement:create.view_title') }}
        />
        <Stack.Group screenOptions={{ title: t('announcement:listMembers.title') }}>
          <Stack.Screen
            name={AnnouncementRoute.ListMembers}
            component={AnnouncementMembersScreen}
          />
          <Stack.Screen
            name={AnnouncementRoute.ListPoll}
            component={AnnouncementPollMembersScreen}
          />
        </Stack.Group>
      </Stack.Navigator>
    </>
  );
}
