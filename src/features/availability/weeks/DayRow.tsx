import { StyleSheet, View } from 'react-native';
import type { WeekDayAvailabilityDay } from '@/model/scheduling/availability/WeekDayAvailability';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { getFormattedWeekDayAvailabilityDay } from '../display/availabilityTexts';
import { DayAvailabilityLabel } from '../display/DayAvailabilityLabel';

/** A day of the week, with when the member can work on it. */
export const DayRow = ({ dayAvailability }: { dayAvailability: WeekDayAvailabilityDay }) => (
  <View style={styles.row}>
    <Text style={styles.name}>{getFormattedWeekDayAvailabilityDay(dayAvailability)}</Text>
    <DayAvailabilityLabel dayAvailability={dayAvailability} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: theme.colors.white,
  },
  name: { flexShrink: 1, flexGrow: 1 },
});
