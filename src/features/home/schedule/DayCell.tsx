import { DateTime } from 'luxon';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { numberToHexColor } from '@/model/organisation/colors';
import type { EventDayStatus, EventDayStatuses } from '@/model/scheduling/event/EventDayStatuses';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { grey, primary, white } = theme.colors;

interface Props extends EventDayStatuses {
  date: DateTime;
  today: DateTime;
  selectedDate: DateTime;
  /** Whether its week is the one that is shown. */
  isInView: boolean;
  onSelectDate: (date: DateTime) => void;
}

/** A day of the calendar strip. */
export function DayCell({ dayStatuses, date, today, selectedDate, isInView, onSelectDate }: Props) {
  const { t } = useTranslation();
  const status = dayStatuses[date.toMillis()];
  const isToday = date.equals(today);
  const isSelected = date.equals(selectedDate);
  const color = isSelected ? white : date < today ? grey[700] : grey[900];
  const badge = { backgroundColor: isToday ? primary[500] : grey[700] };
  const name = [
    date.toLocaleString(DateTime.DATE_HUGE),
    isToday && t('schedule:today'),
    status?.isWorking && t('event:text.WORKING'),
  ];
  return (
    <Pressable
      role="button"
      aria-label={name.filter(Boolean).join(', ')}
      aria-selected={isSelected}
      // Browsers know only tabs and options as selected.
      {...{ 'aria-pressed': isSelected }}
      tabIndex={isInView ? 0 : -1}
      onPress={() => onSelectDate(date)}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      <View style={[styles.badge, isSelected && badge]}>
        <Text size={16} weight={status?.isWorking ? 'bold' : 'regular'} color={color}>
          {date.day}
        </Text>
      </View>
      <DayStatusDots status={status} />
      <View style={[styles.bar, isToday && styles.today]} />
    </Pressable>
  );
}

/** A dot for each thing that needs somebody's attention. Days without one keep its place. */
const DayStatusDots = ({ status }: { status?: EventDayStatus }) => (
  <View style={styles.dots}>
    {status?.notifLevels.map((level, index) => (
      <View
        key={index}
        style={[styles.dot, !!level && { backgroundColor: numberToHexColor(level) }]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', gap: 3 },
  pressed: { opacity: 0.5 },
  badge: {
    width: 45,
    height: 45,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dots: { flexDirection: 'row', gap: 3, height: 6 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  bar: { alignSelf: 'stretch', height: 2, marginHorizontal: 8, borderRadius: 1 },
  today: { backgroundColor: primary[500] },
});
