import { StyleSheet, View } from 'react-native';
import { getApprobationColor } from '@/features/approvals/approbations';
import { ApprovalStatusText } from '@/features/approvals/ApprovalStatusText';
import { makeLegible } from '@/model/organisation/colors';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { isDayAvailability } from '@/model/scheduling/availability/AvailabilityType';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { AnyAvailability } from '../useAvailability';
import { AvailabilityDateRangeText } from './AvailabilityDateRangeText';
import { AvailabilityTypeIcon } from './AvailabilityTypeIcon';
import { AvailabilityTypeText } from './AvailabilityTypeText';

/** Whose time changes, how, and what a manager said to it. */
export function AvailabilityListItem({ availability }: { availability: AnyAvailability }) {
  const { formatDate } = useLocalization();
  const { member, approval } = availability;
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <MemberAvatar member={member} size={40} />
        <AvailabilityTypeIcon availability={availability} />
      </View>
      <View style={styles.texts}>
        <Text weight="bold" size={12}>
          {member?.fullName}
        </Text>
        {isDayAvailability(availability) ? (
          <AvailabilityTypeText availability={availability} weight="bold" />
        ) : (
          <Text weight="bold">{formatDate(availability.fromDateDateTime, dateFormats.full)}</Text>
        )}
        <AvailabilityDateRangeText availability={availability} />
        <ApprovalStatusText
          status={approval?.status}
          weight="bold"
          size={12}
          color={makeLegible(getApprobationColor(approval), theme.colors.white)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 16 },
  side: { alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 2 },
});
