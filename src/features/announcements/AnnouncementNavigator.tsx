/*
 * Puts the announcement screens on one modal stack and gives them a common header. The options are
 * worked out per route: the list's title holds unless a screen or its group sets another. A route
 * whose key is the first in the navigation state gets the close button, whichever screen that is.
 * Opened at Detail, the stack shows it on Detail; with Detail pushed from List, List has it and
 * Detail keeps the usual back button.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { type AnnouncementParams, AnnouncementRoute } from '@/routes/messaging';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { AnnouncementCreateScreen } from './create/AnnouncementCreateScreen';
import { AnnouncementDetailScreen } from './detail/AnnouncementDetailScreen';
import { AnnouncementListScreen } from './list/AnnouncementListScreen';
import { AnnouncementMembersScreen } from './members/AnnouncementMembersScreen';
import { AnnouncementPollMembersScreen } from './members/AnnouncementPollMembersScreen';

/**
 * Typed by AnnouncementParams, so a screen's name and params are checked against the routes when
 * compiled.
 */
const Stack = createModalStack<AnnouncementParams>();

/** What the company tells its people. It opens at the list, or at one announcement alone. */
export default function AnnouncementNavigator() {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenOptions={({ navigation, route }) => ({
        title: t('announcement:list.title'),
        ...(navigation.getState().routes[0]?.key === route.key && {
          headerLeft: closeButton(),
        }),
      })}
    >
      <Stack.Screen name={AnnouncementRoute.List} component={AnnouncementListScreen} />
      <Stack.Screen name={AnnouncementRoute.Detail} component={AnnouncementDetailScreen} />
      <Stack.Screen
        name={AnnouncementRoute.Create}
        component={AnnouncementCreateScreen}
        options={{
          title: t('announcement:create.view_title'),
          // Browsers let it run into the word beside it otherwise.
          headerBackButtonDisplayMode: 'default',
        }}
      />
      <Stack.Group screenOptions={{ title: t('announcement:listMembers.title') }}>
        <Stack.Screen name={AnnouncementRoute.ListMembers} component={AnnouncementMembersScreen} />
        <Stack.Screen name={AnnouncementRoute.ListPoll} component={AnnouncementPollMembersScreen} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
