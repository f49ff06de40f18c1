import { LazyEventDetailScreen } from '@/features/shifts/detail/LazyEventDetailScreen';
import { useTranslation } from '@/i18n/useTranslation';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { EventDetailModalRoute, type EventDetailParams } from '@/routes/shifts';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { lazyScreen } from '@/ui/lazyScreen';
import { profileScreens } from './profileScreens';

const Stack = createModalStack<EventDetailParams>();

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
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.EventDetail>) {
  const { t } = useTranslation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={EventDetailModalRoute.Detail}
        component={LazyEventDetailScreen}
        initialParams={'eventId' in params ? params : undefined}
        options={{ title: '', headerLeft: closeButton() }}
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
        options={{ title: t('event:swap.title'), headerLeft: closeButton() }}
      />
      <Stack.Screen
        name={EventDetailModalRoute.Member}
        component={MemberDetailScreen}
        options={{ title: t('members:title') }}
      />
      {profileScreens()}
    </Stack.Navigator>
  );
}
