import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { LazyEventDetailScreen } from '@/features/shifts/detail/LazyEventDetailScreen';
import { useTranslation } from '@/i18n/useTranslation';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { EventDetailModalRoute, type EventDetailParams } from '@/routes/shifts';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { lazyScreen } from '@/ui/lazyScreen';
import { screenLayout } from '@/ui/screenLayout';
import { profileScreens } from './profileScreens';

const Stack = createNativeStackNavigator<EventDetailParams>();

const TaskInfoScreen = lazyScreen(() => import('@/features/clocking/tasks/TaskInfoScreen'));
const AssignScreen = lazyScreen(() => import('@/features/shifts/assign/AssignScreen'));
const EventAnswersScreen = lazyScreen(
  () => import('@/features/shifts/invitations/EventAnswersScreen'),
);
const EventInviteMoreScreen = lazyScreen(
  () => import('@/features/replacement/inviteMore/EventInviteMoreScreen'),
);
const EventSwapScreen = lazyScreen(() => import('@/features/swaps/propose/EventSwapScreen'));
const MemberDetailScreen = lazyScreen(() => import('@/features/people/MemberDetailScreen'));

/** One shift, and above it what opens from there. */
export function EventDetailModalNavigator({
  navigation,
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.EventDetail>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenLayout={screenLayout} screenOptions={headerBarStyle}>
        <Stack.Screen
          name={EventDetailModalRoute.Detail}
          component={LazyEventDetailScreen}
          initialParams={'eventId' in params ? params : undefined}
          options={{
            title: '',
            headerLeft: closeWith(navigation.goBack),
          }}
        />
        <Stack.Screen name={EventDetailModalRoute.Assign} component={AssignScreen} />
        <Stack.Screen
          name={EventDetailModalRoute.Answers}
          component={EventAnswersScreen}
          options={{ title: t('event:detail.invitationsTitle') }}
        />
        <Stack.Screen
          name={EventDetailModalRoute.InviteMore}
          component={EventInviteMoreScreen}
          options={{ title: t('members:detail.inviteMore') }}
        />
        <Stack.Screen
          name={EventDetailModalRoute.TaskInfo}
          component={TaskInfoScreen}
          options={{ title: t('clocking:taskInfo.title') }}
        />
        <Stack.Screen
          name={EventDetailModalRoute.Swap}
          component={EventSwapScreen}
          options={(screen) => ({
            title: t('event:swap.title'),
            headerLeft: closeWith(screen.navigation.goBack),
          })}
        />
        <Stack.Screen
          name={EventDetailModalRoute.Member}
          component={MemberDetailScreen}
          options={{ title: t('members:title') }}
        />
        {profileScreens()}
      </Stack.Navigator>
    </>
  );
}
