import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useTranslation } from '@/i18n/useTranslation';
import {
  type LeaveRequestParams,
  LeaveRequestRoute,
  type OfLeaveRequest,
  type ToRequestLeave,
} from '@/routes/availability';
import { BackButton, useHeaderBarStyle } from '@/ui/header/useHeaderBarStyle';
import { AdjustableHeaderTitle } from '@/ui/header/AdjustableHeaderTitle';
import { closeWith } from '@/ui/header/HeaderBackButton';
import { screenLayout } from '@/ui/screenLayout';
import { theme } from '@/ui/theme';
import { LeaveRequestDetailScreen } from './detail/LeaveRequestDetailScreen';
import { LeaveRequestCreateScreen } from './form/LeaveRequestCreateScreen';
import { LeaveRequestEditScreen } from './form/LeaveRequestEditScreen';
import { LeaveRequestStatusTabs } from './list/LeaveRequestStatusTabs';

const Stack = createNativeStackNavigator<LeaveRequestParams>();

const { Create, Detail, Edit, List } = LeaveRequestRoute;

interface Props {
  navigation: { goBack: () => void };
  route: { params?: Partial<OfLeaveRequest> & ToRequestLeave & { isCreating?: boolean } };
}

/** Requests for time off: it opens at one of them, at a new one, or at their list. */
export default function LeaveRequestModalNavigator({ navigation, route: { params = {} } }: Props) {
  const { t } = useTranslation();
  const { headerBarStyle } = useHeaderBarStyle();
  const { leaveRequestId, isCreating, ...start } = params;
  const first = leaveRequestId ? Detail : isCreating ? Create : List;
  const close = closeWith(navigation.goBack);
  return (
    <>
      <StatusBar style="light" />
      <Stack.Navigator
        initialRouteName={first}
        screenLayout={screenLayout}
        screenOptions={headerBarStyle}
      >
        <Stack.Screen
          name={List}
          component={LeaveRequestStatusTabs}
          initialParams={{ forMemberId: start.forMemberId }}
          options={{ title: t('leaveRequests:nav_title'), headerLeft: close }}
        />
        <Stack.Screen
          name={Detail}
          component={LeaveRequestDetailScreen}
          initialParams={leaveRequestId ? { leaveRequestId } : undefined}
          options={{
            title: t('leaveRequests:nav_title'),
            headerLeft: () => <BackButton color={theme.colors.white} />,
          }}
        />
        <Stack.Screen
          name={Create}
          component={LeaveRequestCreateScreen}
          initialParams={start}
          options={{
            headerTitle: () => (
              <AdjustableHeaderTitle>{t('leaveRequests:create.title')}</AdjustableHeaderTitle>
            ),
            ...(first === Create && { headerLeft: close }),
          }}
        />
        <Stack.Screen
          name={Edit}
          component={LeaveRequestEditScreen}
          options={{ title: t('leaveRequests:edit.title') }}
        />
      </Stack.Navigator>
    </>
  );
}
