import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { isDayAvailability } from '@/model/scheduling/availability/AvailabilityType';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { AvailabilityDateRangeText } from '../display/AvailabilityDateRangeText';
import { AvailabilityTypeIcon } from '../display/AvailabilityTypeIcon';
import { AvailabilityTypeText } from '../display/AvailabilityTypeText';
import type { AnyAvailability } from '../useAvailability';

/** What is asked for, in two lines. */
export function AvailabilitySummary({ availability }: { availability: AnyAvailability }) {
  const { formatDate } = useLocalization();
  return (
    <View style={styles.card}>
      <AvailabilityTypeIcon availability={availability} />
      <View style={styles.texts}>
        {isDayAvailability(availability) ? (
          <AvailabilityTypeText availability={availability} weight="bold" />
        ) : (
          <Text weight="bold">
            {formatDate(availability.fromDateDateTime, dateFormats.fullWithWeekday)}
          </Text>
        )}
        <AvailabilityDateRangeText availability={availability} />
      </View>
    </View>
  );
}

const { grey } = theme.colors;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
  },
  texts: { flex: 1, gap: 2, paddingStart: 12, borderStartWidth: 1, borderColor: grey[300] },
});
