/*
 * Stacks the list, details, creation and editing of leave requests in one modal and picks the
 * first screen from the route's params. An id opens the details, isCreating the form, and neither
 * of them the list. Whichever comes first has no screen below it in this stack, so the header
 * buttons are set with that in mind.
 */
import { useTranslation } from '@/i18n/useTranslation';
import {
  type LeaveRequestParams,
  LeaveRequestRoute,
  type OfLeaveRequest,
  type ToRequestLeave,
} from '@/routes/availability';
import { BackButton } from '@/ui/header/useHeaderBarStyle';
import { createModalStack } from '@/ui/header/createModalStack';
import { closeButton } from '@/ui/header/HeaderBackButton';
import { theme } from '@/ui/theme';
import { LeaveRequestDetailScreen } from './detail/LeaveRequestDetailScreen';
import { LeaveRequestCreateScreen } from './form/LeaveRequestCreateScreen';
import { LeaveRequestEditScreen } from './form/LeaveRequestEditScreen';
import { LeaveRequestStatusTabs } from './list/LeaveRequestStatusTabs';

const Stack = createModalStack<LeaveRequestParams>();

const { Create, Detail, Edit, List } = LeaveRequestRoute;

interface Props {
  route: { params?: Partial<OfLeaveRequest> & ToRequestLeave & { isCreating?: boolean } };
}

/** Requests for time off: it opens at one of them, at a new one, or at their list. */
export default function LeaveRequestModalNavigator({ route: { params = {} } }: Props) {
  const { t } = useTranslation();
  // What remains in start goes to the form as its params; the list gets forMemberId alone.
  const { leaveRequestId, isCreating, ...start } = params;
  // An id wins over isCreating. The navigator reads this when it mounts, so later params do not
  // move an open stack.
  const first = leaveRequestId ? Detail : isCreating ? Create : List;
  return (
    <Stack.Navigator initialRouteName={first}>
      <Stack.Screen
        name={List}
        component={LeaveRequestStatusTabs}
        initialParams={{ forMemberId: start.forMemberId }}
        options={{ title: t('leaveRequests:nav_title'), headerLeft: closeButton() }}
      />
      <Stack.Screen
        name={Detail}
        component={LeaveRequestDetailScreen}
        initialParams={leaveRequestId ? { leaveRequestId } : undefined}
        options={{
          title: t('leaveRequests:nav_title'),
          // Set here because this may be the first screen. Create takes a close button only when
          // it is first, and otherwise keeps the stack's default.
          headerLeft: () => <BackButton color={theme.colors.white} />,
        }}
      />
      <Stack.Screen
        name={Create}
        component={LeaveRequestCreateScreen}
        initialParams={start}
        options={{
          title: t('leaveRequests:create.title'),
          ...(first === Create && { headerLeft: closeButton() }),
        }}
      />
      <Stack.Screen
        name={Edit}
        component={LeaveRequestEditScreen}
        options={{ title: t('leaveRequests:edit.title') }}
      />
    </Stack.Navigator>
  );
}
