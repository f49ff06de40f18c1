import type { DateTime } from 'luxon';
import { useLayoutEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useEventDayStatuses } from '@/features/shifts/events/useEventDayStatuses';
import { useTranslation } from '@/i18n/useTranslation';
import { formatWeekDayName } from '@/model/time/weekdays';
import { onScrollSettled } from '@/platform/onScrollSettled';
import { useWorkspaceContext } from '@/session/company/WorkspaceProvider';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';
import { useToday } from '@/ui/useNow';
import { DayCell } from './DayCell';
import { daysOfWeek } from './weeks';

interface Props {
  /** The first day of the week that is shown. */
  week: DateTime;
  selectedDate: DateTime;
  onDateSelected: (date: DateTime) => void;
  onWeekChange: (week: DateTime) => void;
}

/** The week in the middle has a neighbour to swipe to on each side. */
const pages = [-1, 0, 1];

/** One week to choose a day from; swiping goes on to the others without end. */
export function WeekStrip({ week, selectedDate, onDateSelected, onWeekChange }: Props) {
  const filters = useWorkspaceContext(({ globalFilters }) => globalFilters);
  const scheduleView = useWorkspaceContext((workspace) => workspace.scheduleView);
  const { dayStatuses } = useEventDayStatuses(week, week.plus({ weeks: 1 }), filters, scheduleView);
  const today = useToday();
  const style = useLargeText() ? 'narrow' : 'short';
  const { i18n } = useTranslation();
  const [width, setWidth] = useState(useWindowDimensions().width);
  const pager = useRef<ScrollView>(null);
  const weekStart = week.toMillis();
  useLayoutEffect(() => {
    pager.current?.scrollTo({ x: width, animated: false });
  }, [weekStart, width]);

  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.x / width - 1;
    if (Math.abs(offset) > 0.95) onWeekChange(week.plus({ weeks: Math.sign(offset) }));
  };
  return (
    // Below an open shift it has no width.
    <View onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}>
      <View aria-hidden style={styles.week}>
        {daysOfWeek(week).map(({ weekday }) => (
          <Text key={weekday} size={12} color={theme.colors.grey[700]} style={styles.weekday}>
            {formatWeekDayName(style, i18n.language, weekday - 1)}
          </Text>
        ))}
      </View>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: width, y: 0 }}
        {...onScrollSettled(settle)}
      >
        {pages.map((page) => (
          <View key={page} aria-hidden={page !== 0} style={[styles.week, { width }]}>
            {daysOfWeek(week.plus({ weeks: page })).map((date) => (
              <DayCell
                key={date.weekday}
                date={date}
                today={today}
                isInView={page === 0}
                dayStatuses={dayStatuses}
                selectedDate={selectedDate}
                onSelectDate={onDateSelected}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row', paddingHorizontal: 8 },
  weekday: { flex: 1, paddingBottom: 4, textAlign: 'center' },
});
