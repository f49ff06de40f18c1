/*
 * Sets up the screens of the shift editor as one modal stack, in which the form comes first and
 * the tasks, member pickers and budgets are pushed on top of it. Only the form receives parameters
 * here, taken from the route of the main navigator. The other screens get theirs from whoever
 * pushes them, as BudgetsFooter does for the budgets.
 */
import { useTranslation } from '@/i18n/useTranslation';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { EventManageBudgetsScreen } from './budgets/EventManageBudgetsScreen';
import { EventManageScreen } from './EventManageScreen';
import { EventManageAssignedMembersScreen } from './pickers/EventManageAssignedMembersScreen';
import { EventManageInvitationsScreen } from './pickers/EventManageInvitationsScreen';
import { EventManageReplacementMemberScreen } from './pickers/EventManageReplacementMemberScreen';
import { EventManageTaskInfoScreen } from './tasks/EventManageTaskInfoScreen';
import { EventManageTasksScreen } from './tasks/EventManageTasksScreen';

/**
 * Made once, outside the component: a stack created during rendering would be a new navigator type
 * each time, and React would remount its screens and drop what was typed.
 */
const Stack = createModalStack<EventManageParams>();

/** The form of a shift, and above it what its fields open. */
export default function EventManageModalNavigator({
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.EventManage>) {
  const { t } = useTranslation();
  // The `in` check looks for the key and not for its value, so params must be an object here.
  // Without an eventId key the form gets undefined, which EventManageScreen turns into an empty
  // object, its case of a new shift. The three member screens take their title from the group
  // around them.
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={EventManageModalRoute.Manage}
        component={EventManageScreen}
        initialParams={'eventId' in params ? params : undefined}
        options={{ title: '', headerLeft: closeButton() }}
      />
      <Stack.Screen
        name={EventManageModalRoute.Tasks}
        component={EventManageTasksScreen}
        options={{ title: t('event:detail.tasks.title') }}
      />
      <Stack.Screen
        name={EventManageModalRoute.TaskInfo}
        component={EventManageTaskInfoScreen}
        options={{ title: t('clocking:taskInfo.title') }}
      />
      <Stack.Group screenOptions={{ title: t('roles.member_plural') }}>
        <Stack.Screen
          name={EventManageModalRoute.Invitations}
          component={EventManageInvitationsScreen}
        />
        <Stack.Screen
          name={EventManageModalRoute.AssignedMembers}
          component={EventManageAssignedMembersScreen}
        />
        <Stack.Screen
          name={EventManageModalRoute.ReplacementMember}
          component={EventManageReplacementMemberScreen}
        />
      </Stack.Group>
      <Stack.Screen
        name={EventManageModalRoute.Budgets}
        component={EventManageBudgetsScreen}
        options={{ title: t('event:manage.budgets.title') }}
      />
    </Stack.Navigator>
  );
}
