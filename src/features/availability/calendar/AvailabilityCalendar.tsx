import { DateTime } from 'luxon';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { onAnyDay } from '@/model/time/wallClock';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { AvailabilityIndicator } from './AvailabilityIndicator';
import { describeFrames } from './describeFrames';
import { Hatching } from './Hatching';
import { MonthCalendar } from './MonthCalendar';
import { useMonthAvailability } from './useMonthAvailability';

const { grey, primary, secondary, white } = theme.colors;

/** When a member can work, day by day, and where something differs from the usual week. */
export function AvailabilityCalendar({ memberId }: { memberId: string }) {
  const { t } = useTranslation();
  const { formatDate, formatTime } = useLocalization();
  const [month, setMonth] = useState<DateTime>(() => DateTime.local().startOf('month'));
  const { framesOn, startsException, failure } = useMonthAvailability(memberId, month);

  const renderDay = ({ day, isToday }: { day: DateTime; isToday: boolean }) => {
    const frames = framesOn(day);
    const hasException = startsException(day);
    const label = [
      formatDate(day, dateFormats.fullWithWeekday),
      frames && describeFrames(frames, (minutes) => formatTime(onAnyDay(minutes))),
      hasException && t('availability:exception'),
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
        {hasException && <View style={styles.dot} />}
      </View>
    );
  };
  return (
    <View style={styles.calendar}>
      <MonthCalendar displayedDate={month} onDisplayedDateChange={setMonth} renderDay={renderDay} />
      {failure ? (
        <NotLoaded {...failure} />
      ) : (
        <View aria-hidden style={styles.legend}>
          <Item title={t('availability:available')} />
          <Item title={t('availability:unavailable')}>
            <Hatching />
          </Item>
          <Item title={t('availability:exception')} color={secondary[500]} />
        </View>
      )}
    </View>
  );
}

interface ItemProps {
  title: string;
  color?: string;
  children?: ReactNode;
}

const Item = ({ title, color, children }: ItemProps) => (
  <View style={styles.item}>
    <View style={[styles.sample, color && { backgroundColor: color, borderColor: color }]}>
      {children}
    </View>
    <Text size={12}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  calendar: { paddingBottom: 12, backgroundColor: white },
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
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 20,
    rowGap: 4,
    paddingTop: 8,
    paddingHorizontal: 16,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  sample: {
    overflow: 'hidden',
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: grey[500],
  },
});
