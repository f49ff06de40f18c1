import { StyleSheet, View } from 'react-native';
import { lookOf } from '@/features/approvals/approbations';
import { LeaveRequestIcon } from '@/features/leave/LeaveRequestIcon';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import {
  type DateAvailability,
  DateAvailabilityTypes,
} from '@/model/scheduling/availability/DateAvailability';
import type { LeaveRequest } from '@/model/scheduling/leave/LeaveRequest';
import { Chip } from '@/ui/display/Chip';
import { Icon } from '@/ui/Icon';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';
import { describePeriod } from './describePeriod';

const { error, grey, highlight, secondary, white } = theme.colors;

const chipColors = { PENDING: 'warning', APPROVED: 'success', DECLINED: 'error' } as const;

interface Props {
  availability: DateAvailability;
  leaveRequests: readonly LeaveRequest[];
  onPress: () => void;
}

/** A time that differs from the usual week, or leave. */
export function DateAvailabilityListItem({ availability, leaveRequests, onPress }: Props) {
  const { t } = useTranslation();
  const nameOf = useNameOf();
  const { formatTime } = useLocalization();
  const isLarge = useLargeText();
  const { type, parentId, available, approval } = availability;
  const isLeave = type === DateAvailabilityTypes.LEAVE_REQUEST;
  const leave = isLeave ? leaveRequests.find(({ _id }) => _id === parentId) : undefined;
  // Leave that nobody may see more of was granted.
  const isGood = available || isLeave;
  const state = lookOf(approval?.status)?.name;
  const chip = state && (
    <Chip color={chipColors[state]}>{t(`availability:nav_${state}`).toUpperCase()}</Chip>
  );
  return (
    <PressableRow onPress={onPress} style={styles.row}>
      {leave ? (
        <LeaveRequestIcon
          size={24}
          type={leave.type}
          approbation={leave.approbation}
          iconColor={secondary[500]}
        />
      ) : (
        <Icon
          size={24}
          name={isGood ? 'material-community/calendar-check' : 'material-community/calendar-remove'}
          color={isGood ? highlight.good : error[400]}
        />
      )}
      <View style={styles.texts}>
        <Text weight="bold">
          {leave?.type
            ? nameOf(leave.type)
            : t(available ? 'availability:available' : 'availability:unavailable')}
        </Text>
        <Text size={13} color={grey[700]}>
          {describePeriod(availability, formatTime)}
        </Text>
        {isLarge && chip}
      </View>
      {!isLarge && chip}
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: white,
  },
  texts: { flex: 1, gap: 2 },
});
