import type { DateTime } from 'luxon';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { remember } from '@/model/remember';
import { onAnyDay } from '@/model/time/wallClock';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useToday } from '@/ui/useNow';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { CalendarDay } from './CalendarDay';
import { Hatching } from './Hatching';
import { MonthCalendar } from './MonthCalendar';
import { useMonthAvailability } from './useMonthAvailability';

const { grey, secondary, white } = theme.colors;

/** When a member can work, day by day, and where something differs from the usual week. */
export function AvailabilityCalendar({ memberId }: { memberId: string }) {
  const { t } = useTranslation();
  const { formatTime } = useLocalization();
  // The days of a month name the same few times again and again.
  const writeTime = remember((minutes: number) => formatTime(onAnyDay(minutes)));
  const today = useToday();
  const [turnedTo, setMonth] = useState<DateTime>();
  const month = turnedTo ?? today.startOf('month');
  const { framesOn, startsException, failure } = useMonthAvailability(memberId, month);

  return (
    <View style={styles.calendar}>
      <MonthCalendar
        displayedDate={month}
        onDisplayedDateChange={setMonth}
        renderDay={({ day, isToday }) => (
          <CalendarDay
            day={day}
            isToday={isToday}
            frames={framesOn(day)}
            startsException={startsException(day)}
            writeTime={writeTime}
          />
        )}
      />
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
