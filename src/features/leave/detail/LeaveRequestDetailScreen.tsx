import { StyleSheet, View } from 'react-native';
import { ApprovalBanner } from '@/features/approvals/ApprovalBanner';
import { DecisionBar } from '@/features/approvals/DecisionBar';
import { MemberHead } from '@/features/approvals/MemberHead';
import { RequestNote } from '@/features/approvals/RequestNote';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { LeaveRequestReassignOption } from '@/model/scheduling/leave/LeaveRequestType';
import type { LeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import type { LeaveRequestParams, LeaveRequestRoute } from '@/routes/availability';
import type { ScreenProps } from '@/routes/main';
import { Button } from '@/ui/Button';
import { AlertBanner } from '@/ui/display/AlertBanner';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { RefreshScrollView } from '@/ui/list/RefreshScrollView';
import { Dialog } from '@/ui/overlay/Dialog';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { useBankWarning } from '../useBankWarning';
import { useLeaveRequest } from '../useLeaveRequest';
import { useLeaveRights } from '../useLeaveRights';
import { useWriteDecision } from '../useWriteDecision';
import { LeaveFacts } from './LeaveFacts';
import { LeaveMenu } from './LeaveMenu';
import { useDecideLeave } from './useDecideLeave';
import { useEventsToReassign } from './useEventsToReassign';
import { useReassignmentDue } from './useReassignmentDue';

const { grey, primary, white } = theme.colors;
const { APPROVED, DECLINED } = LeaveRequestApprobation;
const { CANCEL, OPEN, REPLACEMENT, UNCHANGED } = LeaveRequestReassignOption;

const impacts: Record<LeaveRequestReassignOption, TextKey> = {
  [CANCEL]: 'leaveRequests:detail.impactCancel',
  [OPEN]: 'leaveRequests:detail.impactOpen',
  [REPLACEMENT]: 'leaveRequests:detail.impactReplacement',
  [UNCHANGED]: 'leaveRequests:detail.impactUnchanged',
};

type Props = ScreenProps<LeaveRequestParams, LeaveRequestRoute.Detail>;

export function LeaveRequestDetailScreen({ navigation, route: { params } }: Props) {
  const { leaveRequest, read } = useLeaveRequest(params.leaveRequestId);
  return (
    <Screen>
      {leaveRequest ? (
        <LeaveRequestDetail
          leaveRequest={leaveRequest}
          navigation={navigation}
          refresh={read.refresh}
        />
      ) : (
        <NotLoaded {...read} leadsBack />
      )}
    </Screen>
  );
}

interface DetailProps extends Pick<Props, 'navigation'> {
  leaveRequest: LeaveRequestWithRelations;
  refresh: () => Promise<void>;
}

/** One request with what it takes; managers decide on it here. */
function LeaveRequestDetail({ leaveRequest, navigation, refresh }: DetailProps) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  const rights = useLeaveRights(leaveRequest);
  const { isDue, setIsDue } = useReassignmentDue(leaveRequest._id);
  const canReassign = isDue && leaveRequest.isApproved && rights.mayDecide;
  const hasImpact = leaveRequest.isPending || canReassign;
  const { eventsToReassign, loadChoices } = useEventsToReassign(leaveRequest, hasImpact);
  const { decision, ask, dialog, reassign, isReassigning } = useDecideLeave({
    leaveRequest,
    mayDecide: rights.canDecide,
    loadChoices,
    isDue,
    setIsDue,
    onDone: useCloseScreen(),
  });

  const { _id: leaveRequestId, memberId, typeId, member, type, note } = leaveRequest;
  const { requestReason, declineReason } = leaveRequest;
  const amountToWithdraw = rights.canViewBank ? leaveRequest.hoursToWithdraw : undefined;
  const warning = useBankWarning({ leaveRequestId, memberId, typeId, amountToWithdraw });
  const outcome = useWriteDecision()(leaveRequest);
  const isApproval = decision === APPROVED;
  return (
    <>
      <LeaveMenu leaveRequest={leaveRequest} rights={rights} navigation={navigation} />
      <ApprovalBanner status={leaveRequest.approbation} />
      <RefreshScrollView onRefresh={refresh} contentContainerStyle={styles.page}>
        <MemberHead member={member} />
        <LeaveFacts leaveRequest={leaveRequest} canViewBank={rights.canViewBank} />
        {!!warning && (
          <AlertBanner>
            <Text>{warning}</Text>
          </AlertBanner>
        )}
        <RequestNote title={t('fields.employeeNote')} note={requestReason} />
        {rights.canSeeNote && <RequestNote title={t('fields.managerNote')} note={note} />}
        <RequestNote isRefusal title={t('fields.managerRefusalNote')} note={declineReason} />
        {hasImpact && eventsToReassign.length > 0 && (
          <View style={styles.impact}>
            <Text weight="bold" color={primary[500]}>
              {t(impacts[type?.defaultReassignOption ?? REPLACEMENT], {
                count: eventsToReassign.length,
              })}
            </Text>
            <Text size={12} color={grey[700]}>
              {t('leaveRequests:detail.impactSubtitle')}
            </Text>
          </View>
        )}
        <View style={styles.history}>
          <Text size={12} color={grey[700]} style={styles.centred}>
            {t('event:detail.createdBy', {
              name: leaveRequest.createdByMember?.fullName ?? '',
              date: formatDateAndTime(leaveRequest.createdAtDateTime),
            })}
          </Text>
          {!!outcome && (
            <Text size={12} color={grey[700]} style={styles.centred}>
              {outcome}
            </Text>
          )}
        </View>
      </RefreshScrollView>
      {rights.canDecide && (
        <DecisionBar onDeny={() => ask(DECLINED)} onApprove={() => ask(APPROVED)} />
      )}
      {canReassign && (
        <View style={styles.foot}>
          <Button color="primary" loading={isReassigning} onPress={reassign}>
            {t('event:recurrence.action.REASSIGN')}
          </Button>
        </View>
      )}
      <Dialog
        {...dialog}
        iconName={isApproval ? 'material-community/check' : 'material/close'}
        iconVariant={isApproval ? 'success' : 'error'}
        title={t(isApproval ? 'leaveRequests:detail.approve' : 'leaveRequests:detail.denyReason')}
        hasNote
        noteOptional={false}
        primaryActionText={t('ok').toUpperCase()}
        secondaryButtonText={t('cancel')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  centred: { textAlign: 'center' },
  impact: { gap: 4, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: primary[200] },
  history: { gap: 4 },
  foot: { padding: 16, borderTopWidth: 1, borderColor: grey[200], backgroundColor: white },
});
