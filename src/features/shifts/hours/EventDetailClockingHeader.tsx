import { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { makeLegible } from '@/model/organisation/colors';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { GetClockingResponse } from '@/model/scheduling/clocking/GetClockingResponse';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { type ClockingHeaderType, summarizeHours } from './summarizeHours';
import { useShiftClock } from './useShiftClock';

interface Props {
  event: ScheduleEvent;
  clocking: GetClockingResponse;
  clockingType: ClockingHeaderType;
}

const { black, grey, highlight, white } = theme.colors;
/** As long as a time can be. */
const LATE = DateTime.fromObject({ hour: 22 });

/** The line of one section: its times and totals stand right below those of the section before. */
export function EventDetailClockingHeader({ event, clocking, clockingType }: Props) {
  const { t } = useTranslation();
  const { formatDuration, formatTime } = useLocalization();
  const writeTime = useShiftClock(event);
  const summary = summarizeHours(clockingType, event, clocking);
  const { total, startColor = black, endColor = black, totalColor = grey[800] } = summary;
  const start = writeTime(summary.startsAt);
  const end = summary.isEndHidden ? '?' : writeTime(summary.endsAt);

  const column = { minWidth: formatTime(LATE).length * 7 + 6 };
  return (
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.title}>
        {t(summary.title)}
      </Text>
      <View style={styles.times}>
        <Text color={makeLegible(startColor, white)} style={[column, styles.right]}>
          {start}
        </Text>
        <Text>{start || end ? ' - ' : ''}</Text>
        <Text color={makeLegible(endColor, white)} style={column}>
          {end}
        </Text>
      </View>
      <View style={styles.total}>
        {summary.isValidated && (
          <Icon inText name="material/check-circle" size={16} color={highlight.good} />
        )}
        <Text
          weight="medium"
          color={makeLegible(totalColor, white)}
          style={[styles.right, styles.shrinking]}
        >
          {typeof total === 'object' ? formatDuration(total, 'shortTime') : total}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Large texts take a second line.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    paddingVertical: 8,
  },
  title: { flexGrow: 1, flexShrink: 1 },
  times: { flexDirection: 'row' },
  right: { textAlign: 'right' },
  total: {
    flexDirection: 'row',
    flexShrink: 1,
    minWidth: 76,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 4,
    marginLeft: 'auto',
  },
  shrinking: { flexShrink: 1 },
});
