import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { useNameOf } from '@/model/organisation/useNameOf';
import { leaveRequestsService } from '@/model/scheduling/leave/leaveRequestsService';
import {
  HolidayLeaveRequestWithRelations,
  type LeaveRequestWithRelations,
} from '@/model/scheduling/leave/LeaveRequestWithRelations';
import { Icon } from '@/ui/Icon';
import { Dialog } from '@/ui/overlay/Dialog';
import { REACH, Reach } from '@/ui/Reach';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { LeaveRequestDatesText } from '../LeaveRequestDatesText';
import { leaveColors, leaveGrounds, LeaveRequestIcon } from '../LeaveRequestIcon';
import { useAvailableLeave } from '../useAvailableLeave';
import { useLeaveAmount } from '../useLeaveAmount';
import { HolidayCalculation } from './HolidayCalculation';

const { grey, white } = theme.colors;

interface Props {
  leaveRequest: LeaveRequestWithRelations;
  canViewBank: boolean;
}

/** What is asked for, and what the member has left of it. */
export function LeaveFacts({ leaveRequest, canViewBank }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const writeAmount = useLeaveAmount();
  const [isExplaining, setIsExplaining] = useState(false);
  const { getAvailable } = useAvailableLeave(leaveRequest.memberId);
  const { _id: id, type, team, skill, location, assignedManager } = leaveRequest;
  const { approbation, availableLeavesAtApprobation, hoursToWithdraw } = leaveRequest;
  const holiday =
    leaveRequest instanceof HolidayLeaveRequestWithRelations ? leaveRequest : undefined;
  const { data: estimate } = useRead({
    ...leaveRequestsService.getHolidayEstimate.query(id),
    enabled: !!holiday?.showCalculationNotAvailableMessage,
  });

  const write = (amount: number | undefined) =>
    writeAmount(canViewBank ? amount : undefined, type?.bankUnit);
  const explain = canViewBank ? undefined : () => setIsExplaining(true);
  const isCalculated = !holiday?.isProrateHoursCalculation || holiday.hoursCalculationAt;
  const toUse = isCalculated
    ? write(hoursToWithdraw ?? 0)
    : t('leaveRequests:detail.calculationDate');
  const whenDecided = leaveRequest.isApproved
    ? 'leaveRequests:detail.leaveRequestBankTotalWhenApproved'
    : 'leaveRequests:detail.leaveRequestBankTotalWhenDenied';
  return (
    <View style={styles.card}>
      <View
        style={[
          styles.strip,
          { borderColor: leaveColors[approbation], backgroundColor: leaveGrounds[approbation] },
        ]}
      >
        <LeaveRequestIcon size={20} type={type} approbation={approbation} />
      </View>
      <View style={styles.facts}>
        <View style={styles.title}>
          {type && (
            <Text weight="bold" size={16}>
              {nameOf(type)}
            </Text>
          )}
          <LeaveRequestDatesText weight="medium" leaveRequest={leaveRequest} />
        </View>
        {holiday && <HolidayCalculation leaveRequest={holiday} />}
        {!type?.hideBank && (
          <>
            {!leaveRequest.isPending && (
              <Fact onPress={explain}>
                {t(whenDecided, { quantity: write(availableLeavesAtApprobation) })}
              </Fact>
            )}
            <Fact onPress={explain}>
              {t('leaveRequests:detail.leaveRequestBankTotal', {
                quantity: write(getAvailable(leaveRequest.typeId)),
              })}
            </Fact>
          </>
        )}
        <Fact onPress={holiday ? undefined : explain}>
          {`${t('leaveRequests:detail.accumulatedHoursToUse')}: ${toUse}`}
        </Fact>
        {estimate && (
          <Fact>
            {`${t('leaveRequests:detail.estimatedValueToUse')}: ${write(estimate.hoursToWithdraw ?? 0)}`}
          </Fact>
        )}
        <Fact>{t('leaveRequests:detail.assigned', { name: assignedManager?.fullName ?? '' })}</Fact>
        {team && <Fact>{`${t('tsl.team')}: ${nameOf(team)}`}</Fact>}
        {skill && <Fact>{`${t('tsl.skill')}: ${nameOf(skill)}`}</Fact>}
        {location && <Fact>{`${t('tsl.location')}: ${location.getName()}`}</Fact>}
      </View>
      <Dialog
        visible={isExplaining}
        iconName="material-community/information-outline"
        iconVariant="info"
        title={t('additionalInformation')}
        contentText={t('notDefinedReason')}
        primaryActionText={t('ok').toUpperCase()}
        confirmAction={() => setIsExplaining(false)}
        onDismiss={() => setIsExplaining(false)}
      />
    </View>
  );
}

/** A line of the card; one that is not told can be asked about. */
function Fact({ children, onPress }: { children: ReactNode; onPress?: () => void }) {
  const text = <Text color={grey[800]}>{children}</Text>;
  if (!onPress) return text;
  return (
    <Pressable role="button" onPress={onPress} hitSlop={REACH} style={styles.untold}>
      <Reach />
      {text}
      <Icon inText name="material-community/help-circle-outline" size={14} color={grey[700]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
    backgroundColor: white,
  },
  strip: { alignItems: 'center', width: 44, paddingTop: 16, borderStartWidth: 3 },
  facts: { flex: 1, gap: 8, padding: 16 },
  title: { gap: 2, marginBottom: 4 },
  untold: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
