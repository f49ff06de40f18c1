import { StyleSheet, View } from 'react-native';
import { ApprovalTabs } from '@/features/approvals/ApprovalTabs';
import { useTranslation } from '@/i18n/useTranslation';
import { LEAVE_PAGE, leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { type LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { EmptyState } from '@/ui/display/EmptyState';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { leaveRequestsKey } from '../leaveKeys';
import { LeaveRequestListItem } from '../LeaveRequestListItem';

const emptyTitles = {
  PENDING: 'leaveRequests:zero_approved',
  APPROVED: 'leaveRequests:zero_pending',
  DECLINED: 'leaveRequests:zero_denied',
} as const;

/** Everybody's requests or those of one member, by what became of them. */
export function LeaveRequestStatusTabs({
  navigation,
  route: { params },
}: ScreenProps<LeaveRequestParams, LeaveRequestRoute.List>) {
  const { t } = useTranslation();
  const { manager, employee } = useUserPermissionSettings().leaveRequestPermissionSettings;
  const forMemberId = params?.forMemberId;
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
      <ApprovalTabs
        source={{
          queryKey: [leaveRequestsKey, forMemberId],
          pageSize: LEAVE_PAGE,
          load: ({ status, page, searchQuery, filters }) =>
            leaveRequestsService.getAll(status, page, searchQuery, forMemberId, filters),
        }}
        renderRow={(leaveRequest) => (
          <View style={styles.card}>
            <LeaveRequestListItem
              leaveRequest={leaveRequest}
              onPress={() =>
                navigation.navigate(LeaveRequestRoute.Detail, { leaveRequestId: leaveRequest._id })
              }
            />
          </View>
        )}
        renderEmpty={(status) => (
          <EmptyState stats="leaveRequests" title={t(emptyTitles[status])} />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 16, marginTop: 10 } });
