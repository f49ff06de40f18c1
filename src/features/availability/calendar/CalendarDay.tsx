import type { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import type { Json } from '@/http/Json';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { ScheduleAvailabilityTimeFrame } from '@/model/scheduling/availability/scheduleAvailability';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { AvailabilityIndicator } from './AvailabilityIndicator';
import { describeFrames } from './describeFrames';

const { grey, primary, secondary, white } = theme.colors;

interface Props {
  day: DateTime;
  isToday: boolean;
  /** Absent until they are known. */
  frames: readonly Json<ScheduleAvailabilityTimeFrame>[] | undefined;
  startsException: boolean;
  writeTime: (minutes: number) => string;
}

/** A day with when somebody can work on it. */
export function CalendarDay({ day, isToday, frames, startsException, writeTime }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const label = [
    formatDate(day, dateFormats.fullWithWeekday),
    frames && describeFrames(frames, writeTime),
    startsException && t('availability:exception'),
  ];
  return (
    <View accessible role="img" aria-label={label.filter(Boolean).join(', ')} style={styles.day}>
      <View style={[styles.badge, isToday && styles.today]}>
        <Text
          maxFontSizeMultiplier={1.5}
          weight={isToday ? 'bold' : 'regular'}
          color={isToday ? white : grey[700]}
        >
          {day.day}
        </Text>
      </View>
      {frames && <AvailabilityIndicator availabilities={frames} />}
      {startsException && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { alignItems: 'center', height: 52 },
  badge: {
    width: 34,
    height: 34,
    marginBottom: 2,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
  },
  today: { backgroundColor: primary[500] },
  dot: {
    position: 'absolute',
    top: 4,
    end: 4,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: secondary[500],
  },
});
