import { useTranslation } from '@/i18n/useTranslation';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { type LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { Screen } from '@/ui/Screen';
import { TabPages } from '@/ui/selection/TabPages';
import { theme } from '@/ui/theme';
import { LeaveRequestListTab } from './LeaveRequestListTab';
import { useLeaveRequests } from './useLeaveRequests';

const { APPROVED, DECLINED, PENDING } = LeaveRequestApprobation;

/** Everybody's requests or those of one member, by what became of them. */
export function LeaveRequestStatusTabs({
  navigation,
  route: { params },
}: ScreenProps<LeaveRequestParams, LeaveRequestRoute.List>) {
  const { t } = useTranslation();
  const { manager, employee } = useUserPermissionSettings().leaveRequestPermissionSettings;
  const pending = useLeaveRequests(PENDING, params?.forMemberId);
  const approved = useLeaveRequests(APPROVED, params?.forMemberId);
  const declined = useLeaveRequests(DECLINED, params?.forMemberId);
  const toTab = (list: typeof pending) => ({
    name: list.status,
    title: `${t(`leaveRequests:nav_${list.status}`)}${list.total === undefined ? '' : ` (${list.total})`}`,
    content: (
      <LeaveRequestListTab
        list={list}
        onOpen={(leaveRequestId) =>
          navigation.navigate(LeaveRequestRoute.Detail, { leaveRequestId })
        }
      />
    ),
  });
  return (
    <Screen>
      <NavigationOptions
        navigationOptions={{
          headerRight: () =>
            (manager.canCreate || employee.canCreate) && (
              <IconButton
                icon="material-community/plus"
                label={t('leaveRequests:create.title')}
                color={theme.colors.white}
                onPress={() => navigation.navigate(LeaveRequestRoute.Create)}
              />
            ),
        }}
      />
      <TabPages tabs={[toTab(pending), toTab(approved), toTab(declined)]} />
    </Screen>
  );
}
