import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { hasThumb } from '@/platform/hasThumb';
import { Icon } from '@/ui/Icon';
import { IconButton } from '@/ui/IconButton';
import { REACH, Reach } from '@/ui/Reach';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useLargeText } from '@/ui/useLargeText';
import { useToday } from '@/ui/useNow';
import { MonthPicker } from './MonthPicker';
import { useScheduleContext } from './ScheduleContext';
import { monthOfWeek, startOfWeek } from './weeks';
import { WeekStrip } from './WeekStrip';
import { YearPicker } from './YearPicker';

const { grey, primary } = theme.colors;

enum CalendarMode {
  WEEK = 'WEEK',
  MONTH = 'MONTH',
  YEAR = 'YEAR',
}

const { WEEK, MONTH, YEAR } = CalendarMode;
const nextMode = { [WEEK]: MONTH, [MONTH]: YEAR, [YEAR]: WEEK };

/** Chooses the day of the schedule: from a week, or further away from months and years. */
export function CalendarHeader() {
  const { t } = useTranslation();
  const group = useCurrentGroup();
  const { selectedDate, displayedWeekDate, setSelectedDate, setDisplayedWeekDate } =
    useScheduleContext();
  const [mode, setMode] = useState(WEEK);
  const isLarge = useLargeText();
  const monthAndYear = { month: isLarge ? 'short' : 'long', year: 'numeric' } as const;
  const week = startOfWeek(displayedWeekDate, group);
  const moveBy = (weeks: number) => setDisplayedWeekDate(week.plus({ weeks }));
  const titles = {
    [WEEK]: monthOfWeek(week).toLocaleString(monthAndYear),
    [MONTH]: selectedDate.toFormat('yyyy'),
    [YEAR]: selectedDate.toLocaleString(monthAndYear),
  };
  return (
    <View style={styles.header}>
      <View style={styles.bar}>
        <View style={[styles.side, isLarge && styles.narrow]}>
          <TodayChip />
        </View>
        <Pressable
          role="button"
          aria-expanded={mode !== WEEK}
          onPress={() => {
            // Back from the years, the strip shows the day that the title names.
            if (mode === YEAR) setDisplayedWeekDate(selectedDate);
            setMode(nextMode[mode]);
          }}
          style={({ pressed }) => [styles.title, pressed && styles.pressed]}
        >
          <Text weight="semiBold" size={15}>
            {titles[mode]}
          </Text>
          <Icon
            name={
              mode === YEAR
                ? 'material-community/chevron-down'
                : 'material-community/unfold-more-horizontal'
            }
            size={18}
            color={grey[600]}
          />
        </Pressable>
        <View style={[styles.side, styles.end, isLarge && styles.narrow]}>
          {mode === WEEK && !hasThumb && (
            <>
              <IconButton
                icon="material-community/chevron-left"
                label={t('previous')}
                onPress={() => moveBy(-1)}
              />
              <IconButton
                icon="material-community/chevron-right"
                label={t('next')}
                onPress={() => moveBy(1)}
              />
            </>
          )}
        </View>
      </View>
      {mode === WEEK && (
        <WeekStrip
          week={week}
          selectedDate={selectedDate}
          onDateSelected={setSelectedDate}
          onWeekChange={setDisplayedWeekDate}
        />
      )}
      {mode === MONTH && (
        <MonthPicker
          selectedDate={selectedDate}
          onMonthSelect={(month) => {
            setSelectedDate(month);
            setMode(WEEK);
          }}
        />
      )}
      {mode === YEAR && (
        <YearPicker
          selectedDate={selectedDate}
          onYearSelected={(year) => {
            setSelectedDate(year);
            setMode(MONTH);
          }}
        />
      )}
    </View>
  );
}

/** Leads back to today, in whose direction it points. */
function TodayChip() {
  const { t } = useTranslation();
  const { selectedDate, setSelectedDate } = useScheduleContext();
  const today = useToday();
  const isLarge = useLargeText();
  if (selectedDate.equals(today)) return null;
  const isPast = selectedDate < today;
  return (
    <Pressable
      role="button"
      aria-label={t('schedule:today')}
      hitSlop={REACH}
      onPress={() => setSelectedDate(today)}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <Reach />
      {!isPast && <Icon name="material-community/chevron-left" size={14} color={primary[600]} />}
      {isLarge ? (
        <Icon name="material-community/calendar-blank-outline" size={20} color={primary[600]} />
      ) : (
        <Text weight="bold" size={10} color={primary[600]} style={styles.capitals}>
          {t('schedule:today')}
        </Text>
      )}
      {isPast && <Icon name="material-community/chevron-right" size={14} color={primary[600]} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: 4 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 48, paddingHorizontal: 8 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  // Large texts need what a title in the middle would leave free.
  narrow: { flexBasis: 'auto', flexShrink: 0 },
  end: { justifyContent: 'flex-end' },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 4,
  },
  pressed: { opacity: 0.5 },
  capitals: { textTransform: 'uppercase' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 28,
    paddingHorizontal: 8,
    borderRadius: 14,
    backgroundColor: primary[100],
  },
});
