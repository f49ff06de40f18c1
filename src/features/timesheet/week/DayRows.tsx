/*
 * Frames the shifts of a day in the week: a heading with the date above, and the expenses and
 * totals below. Both parts work from the same day and only format what it holds. The totals use
 * the same row component throughout, which keeps their figures in columns.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { TimesheetByDay } from '@/model/scheduling/timesheet/TimesheetByPeriod';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { FigureRow } from './FigureRow';

const { black, grey, white } = theme.colors;

/** "TUESDAY, OCTOBER 14" */
export function DaySectionHeader({ day }: { day: TimesheetByDay }) {
  // The date is read from the end of the day, day.to, through useCompanyTime. The capitals come
  // from the style, not from the formatted text.
  const { formatDate } = useLocalization();
  const readTime = useCompanyTime();
  return (
    <Text role="heading" size={11} color={grey[700]} style={styles.header}>
      {formatDate(readTime(day.to), { weekday: 'long', month: 'long', day: 'numeric' })}
    </Text>
  );
}

/** What was spent on a day, and what the day adds up to. */
export function DayTotals({ day }: { day: TimesheetByDay }) {
  const { t } = useTranslation();
  const { formatDuration, formatMoney } = useLocalization();
  // A day without expenses gets an empty list, and so just the line of totals.
  const { expenses = [] } = day;
  // Each expense fills the third figure, after two without an amount, so that it lines up with the
  // day's pay below. Only the first has the label: with expenses of 12 and 8, the 8 stands under
  // the 12 without one. The place serves as key, since equal amounts can occur twice.
  return (
    <View style={styles.totals}>
      {expenses.map(({ amount }, place) => (
        <FigureRow
          key={place}
          figures={[{ value: '' }, { value: '' }, { value: formatMoney(amount) }]}
        >
          {place === 0 && (
            <Text size={11} weight="bold" color={black}>
              {t('timesheet:totalExpense')}
            </Text>
          )}
        </FigureRow>
      ))}
      <FigureRow
        figures={[
          {
            caption: t('timesheet:totalTimeReg'),
            value: formatDuration(day.regularHoursDuration, 'shortTime'),
          },
          {
            caption: t('timesheet:totalTimeOver'),
            value: formatDuration(day.overtimeHoursDuration, 'shortTime'),
          },
          { caption: t('timesheet:total'), value: formatMoney(day.paidAmount ?? 0), isMain: true },
        ]}
      >
        <Text weight="bold">{t('timesheet:total')}</Text>
      </FigureRow>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingTop: 16,
    paddingBottom: 6,
    paddingHorizontal: 16,
    textTransform: 'uppercase',
    backgroundColor: grey[100],
  },
  totals: { gap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: white },
});
