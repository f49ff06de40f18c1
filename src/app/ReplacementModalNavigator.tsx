import { EventManageAssignedMembersScreen } from '@/features/editor/pickers/EventManageAssignedMembersScreen';
import { EventManageInvitationsScreen } from '@/features/editor/pickers/EventManageInvitationsScreen';
import { ReplacementScreen } from '@/features/replacement/request/ReplacementScreen';
import { useTranslation } from '@/i18n/useTranslation';
import type { MainNavigatorRoute, MainParams, ScreenProps } from '@/routes/main';
import { ReplacementModalRoute, type ReplacementParams } from '@/routes/staffing';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';

const Stack = createModalStack<ReplacementParams>();

/** The request for a replacement, and above it the choice of who takes over or is asked to. */
export default function ReplacementModalNavigator({
  route: { params },
}: ScreenProps<MainParams, MainNavigatorRoute.Replacement>) {
  const { t } = useTranslation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={ReplacementModalRoute.CreateReplacement}
        component={ReplacementScreen}
        initialParams={params}
        options={{ title: t('event:detail.titleReplacement'), headerLeft: closeButton() }}
      />
      <Stack.Group screenOptions={{ title: t('roles.member_plural') }}>
        <Stack.Screen
          name={ReplacementModalRoute.Invitations}
          component={EventManageInvitationsScreen}
        />
        <Stack.Screen
          name={ReplacementModalRoute.AssignedMembers}
          component={EventManageAssignedMembersScreen}
        />
      </Stack.Group>
    </Stack.Navigator>
  );
}
