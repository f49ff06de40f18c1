import { StyleSheet, View } from 'react-native';
import { ApprovalTabs } from '@/features/approvals/ApprovalTabs';
import { keyOf } from '@/http/reading';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';
import { LEAVE_PAGE, leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import { type LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { useUserPermissionSettings } from '@/session/company/UserPermissionSettingsProvider';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/display/EmptyState';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { LeaveRequestListItem } from '../LeaveRequestListItem';

const emptyTitles = {
  PENDING: 'leaveRequests:zero_approved',
  APPROVED: 'leaveRequests:zero_pending',
  DECLINED: 'leaveRequests:zero_denied',
} as const;

const ownEmptyTitles = {
  ...emptyTitles,
  PENDING: 'dashboard:listEmptyState.userRequests',
} as const;

/** Everybody's requests or those of one member, by what became of them. */
export function LeaveRequestStatusTabs({
  navigation,
  route: { params },
}: ScreenProps<LeaveRequestParams, LeaveRequestRoute.List>) {
  const { t } = useTranslation();
  const { manager, employee } = useUserPermissionSettings().leaveRequestPermissionSettings;
  const create = () => navigation.navigate(LeaveRequestRoute.Create);
  const viewer = useCurrentMember();
  const forMemberId = params?.forMemberId;
  const isForOther = !!forMemberId && forMemberId !== viewer?._id;
  // As employees, people ask for themselves only.
  const canCreate = manager.canCreate || (employee.canCreate && !isForOther);
  const isOwn = forMemberId ? forMemberId === viewer?._id : !!viewer?.isEmployee;
  return (
    <Screen>
      <NavigationOptions
        navigationOptions={{
          headerRight: () =>
            canCreate ? (
              <IconButton
                icon="material-community/plus"
                label={t('leaveRequests:create.title')}
                color={theme.colors.white}
                onPress={create}
              />
            ) : undefined,
        }}
      />
      <ApprovalTabs
        source={{
          queryKey: keyOf(leaveRequestEndpoints.getAll, forMemberId),
          pageSize: LEAVE_PAGE,
          load: ({ status, page, searchQuery, filters }) =>
            leaveRequestsService.getAll(
              status,
              page,
              searchQuery,
              forMemberId,
              // The filters of the schedule are about others.
              isOwn ? {} : filters,
            ),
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
        renderEmpty={(status) =>
          isOwn ? (
            <EmptyState stats="leaveRequests" title={t(ownEmptyTitles[status])} subtitle={false}>
              {canCreate && (
                <Button color="primary" fullWidth={false} onPress={create}>
                  {t('leaveRequests:create.title')}
                </Button>
              )}
            </EmptyState>
          ) : (
            <EmptyState stats="leaveRequests" title={t(emptyTitles[status])} />
          )
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 16, marginTop: 10 } });
