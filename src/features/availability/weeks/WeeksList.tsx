import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useWeekDayAvailabilityUtil } from '@/model/scheduling/availability/useWeekDayAvailabilityUtil';
import type {
  WeekDayAvailabilityDay,
  WeekDayAvailabilityWeek,
} from '@/model/scheduling/availability/WeekDayAvailability';
import { Accordion } from '@/ui/layout/Accordion';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { DayRow } from './DayRow';

interface Props {
  weeks: readonly WeekDayAvailabilityWeek[];
  /** Shows the days of the first of several weeks from the beginning. */
  opensFirst?: boolean;
  /** Draws a day that can be changed; without it the list only tells. */
  renderDay?: (day: WeekDayAvailabilityDay, weekIndex: number) => ReactNode;
}

const showDay = (day: WeekDayAvailabilityDay) => <DayRow dayAvailability={day} />;

/** The weeks of an availability, which repeat in turn. A single one needs no heading. */
export function WeeksList({ weeks, opensFirst = false, renderDay = showDay }: Props) {
  const { t } = useTranslation();
  const { sortDaysForCurrentGroup } = useWeekDayAvailabilityUtil();
  // Whoever saw the days of the only week still sees them when another one is added.
  const [startsOpen] = useState(opensFirst || weeks.length === 1);
  return weeks.map(({ days }, index) => {
    const rows = sortDaysForCurrentGroup(days, ({ day }) => day).map((day) => (
      <View key={day.day} style={styles.day}>
        {renderDay(day, index)}
      </View>
    ));
    if (weeks.length === 1) return rows;
    return (
      <Accordion
        key={index}
        condensed
        defaultOpened={startsOpen && index === 0}
        headerContent={
          <Text weight="bold">{t('availability:weekNumber', { number: index + 1 })}</Text>
        }
        iconStyle={styles.chevron}
        style={styles.week}
      >
        {rows}
      </Accordion>
    );
  });
}

const line = { borderTopWidth: 1, borderColor: theme.colors.grey[200] };

const styles = StyleSheet.create({ week: line, day: line, chevron: { marginStart: 16 } });
