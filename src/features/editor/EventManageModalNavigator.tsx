import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { EventManageModalRoute, type EventManageParams } from '@/routes/shiftEditor';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { screenLayout } from '@/ui/screenLayout';
import { EventManageBudgetsScreen } from './budgets/EventManageBudgetsScreen';
import { EventManageScreen } from './EventManageScreen';
import { EventManageAssignedMembersScreen } from './pickers/EventManageAssignedMembersScreen';
import { EventManageInvitationsScreen } from './pickers/EventManageInvitationsScreen';
import { EventManageReplacementMemberScreen } from './pickers/EventManageReplacementMemberScreen';
import { EventManageTaskInfoScreen } from './tasks/EventManageTaskInfoScreen';

const Stack = createNativeStackNavigator<EventManageParams>();

/** The form of a shift, and above it what its fields open. */
export default function EventManageModalNavigator({
  navigation,
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.EventManage>) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator screenLayout={screenLayout} screenOptions={headerBarStyle}>
        <Stack.Screen
          name={EventManageModalRoute.Manage}
          component={EventManageScreen}
          initialParams={'eventId' in params ? params : undefined}
          options={{
            title: '',
            headerLeft: closeWith(navigation.goBack),
          }}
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
    </>
  );
}
