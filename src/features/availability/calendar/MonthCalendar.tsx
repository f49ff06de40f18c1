import type { DateTime } from 'luxon';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { isSameDate } from '@/model/time/dates';
import { getWeekDayNames } from '@/model/time/weekdays';
import { Icon } from '@/ui/Icon';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';
import { useToday } from '@/ui/useNow';
import { CalendarMonthBottomSheet } from './CalendarMonthBottomSheet';
import { weeksOfMonth } from './weeksOfMonth';

const { grey, primary } = theme.colors;

interface Props {
  /** The start of the month that is shown. */
  displayedDate: DateTime;
  onDisplayedDateChange: (month: DateTime) => void;
  renderDay: (day: { day: DateTime; isToday: boolean }) => ReactNode;
}

/** One month at a time, to be turned over or chosen from all others. */
export function MonthCalendar({ displayedDate, onDisplayedDateChange, renderDay }: Props) {
  const { t, i18n } = useTranslation();
  const group = useCurrentGroup();
  const today = useToday();
  const isLarge = useLargeText();
  const [isChoosing, setIsChoosing] = useState(false);
  const isoWeekDays = group?.isoWeekDaysList ?? [1, 2, 3, 4, 5, 6, 7];
  const weekdays = getWeekDayNames(
    isLarge ? 'narrow' : 'short',
    i18n.language,
    isoWeekDays.map((day) => day - 1),
  );
  const turn = (months: number) => onDisplayedDateChange(displayedDate.plus({ months }));
  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Pressable
          role="button"
          aria-haspopup="dialog"
          onPress={() => setIsChoosing(true)}
          style={({ pressed }) => [styles.title, pressed && styles.pressed]}
        >
          <Text weight="semiBold" size={16}>
            {displayedDate.toLocaleString({ month: 'long', year: 'numeric' })}
          </Text>
          <Icon name="material-community/menu-down" size={24} color={grey[700]} />
        </Pressable>
        <IconButton
          icon="material-community/chevron-left"
          label={t('previous')}
          color={primary[500]}
          testID="calendar-previous-month"
          onPress={() => turn(-1)}
        />
        <IconButton
          icon="material-community/chevron-right"
          label={t('next')}
          color={primary[500]}
          testID="calendar-next-month"
          onPress={() => turn(1)}
        />
      </View>
      <View aria-hidden style={styles.week}>
        {weekdays.map((name, index) => (
          <Text key={index} size={13} color={grey[700]} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      {weeksOfMonth(displayedDate, isoWeekDays[0] ?? 1).map((week, index) => (
        <View key={index} style={styles.week}>
          {week.map((day, place) => (
            <View key={place} style={styles.day}>
              {day && renderDay({ day, isToday: isSameDate(day, today) })}
            </View>
          ))}
        </View>
      ))}
      <CalendarMonthBottomSheet
        visible={isChoosing}
        selectedDate={displayedDate}
        onCancel={() => setIsChoosing(false)}
        onSelectDate={(month) => {
          setIsChoosing(false);
          onDisplayedDateChange(month);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingHorizontal: 12 },
  header: { flexDirection: 'row', alignItems: 'center' },
  title: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingStart: 8,
  },
  pressed: { opacity: 0.6 },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, paddingVertical: 4, textAlign: 'center' },
  day: { flex: 1 },
});
