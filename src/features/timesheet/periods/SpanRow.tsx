/*
 * Draws one pressable line for a stretch of days: a badge for its validation, its dates, and the
 * hours and pay below them. The figures may come later than the dates, so the row can be drawn and
 * pressed before they are there. Where a press leads is up to the caller.
 */
import type { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/model/formatting/useLocalization';
import type {
  TimesheetByPeriod,
  TimesheetByWeek,
} from '@/model/scheduling/timesheet/TimesheetByPeriod';
import { formatDateSpan } from '@/model/time/shortFormats';
import { PressableRow } from '@/ui/PressableRow';
import { RowArrow } from '@/ui/RowArrow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { ValidatedBadge } from '../ValidatedBadge';

const { grey, white } = theme.colors;

interface Props {
  from: DateTime;
  to: DateTime;
  /** Absent until it is known. */
  timesheet?: TimesheetByPeriod | TimesheetByWeek;
  /** It cannot be had. */
  isUnknown?: boolean;
  onPress: () => void;
}

/** A pay period or a week, and what was worked and earned in it. */
export function SpanRow({ from, to, timesheet, isUnknown, onPress }: Props) {
  const { formatDuration, formatMoney } = useLocalization();
  // Stays undefined without a timesheet, and so does the line built from it below.
  const hours = timesheet && formatDuration(timesheet.workedHoursDuration, 'shortTime');
  // A missing amount is formatted as 0, so hours without pay still get both figures.
  const worked = timesheet && `${hours}, ${formatMoney(timesheet.paidAmount ?? 0)}`;
  // Figures win over isUnknown: the dash appears only if there are none. While they are awaited a
  // blank holds the line, so the row does not jump when they arrive.
  return (
    <PressableRow onPress={onPress} style={styles.row}>
      <ValidatedBadge isValidated={timesheet?.isValidated} />
      <View style={styles.texts}>
        <Text weight="medium">{formatDateSpan(from, to)}</Text>
        <Text color={grey[700]}>{worked ?? (isUnknown ? '–' : ' ')}</Text>
      </View>
      <RowArrow />
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: grey[200],
    backgroundColor: white,
  },
  texts: { flex: 1, gap: 2 },
});
