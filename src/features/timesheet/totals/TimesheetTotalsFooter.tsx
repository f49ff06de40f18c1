/*
 * Sums up a period or a week in up to two grids: paid leave, if there is any, and the totals. Both
 * are built from the same timesheet and only formatted here, not calculated. The frame takes the
 * height of its content up to half of its parent, and scrolls beyond that.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { roundNumber } from '@/model/formatting/roundNumber';
import { useLocalization } from '@/model/formatting/useLocalization';
import type {
  TimesheetByPeriod,
  TimesheetByWeek,
} from '@/model/scheduling/timesheet/TimesheetByPeriod';
import { theme } from '@/ui/theme';
import { FigureGrid } from './FigureGrid';

interface Props {
  timesheet: TimesheetByPeriod | TimesheetByWeek;
}

/** What a pay period or a week adds up to. */
export function TimesheetTotalsFooter({ timesheet }: Props) {
  const { t } = useTranslation();
  const { formatDuration, formatMoney } = useLocalization();
  const { leaveRequestsDays, leaveRequestsHours, leaveRequestsPaidAmount } = timesheet;
  // Zero and a missing amount both become a dash. The total amount does not go through here, so a
  // total of 0 is still written as money.
  const moneyOrNone = (amount = 0) => (amount ? formatMoney(amount) : '-');
  // The default lets the comparison below work without a value. Expenses of 0 drop the figure
  // altogether, instead of showing a dash.
  const { expensesPaidAmount = 0 } = timesheet;
  // One figure above 0 is enough: with 7.5 hours, 0 days and no amount the leave grid appears,
  // with dashes for the days and the amount.
  const hasLeave = [leaveRequestsDays, leaveRequestsHours, leaveRequestsPaidAmount].some(
    (figure) => !!figure && figure > 0,
  );
  // Without expenses there are six totals, two full lines of three at normal text size. Expenses
  // make it seven, and the total amount then stands alone at the end of a third line.
  return (
    <ScrollView style={styles.frame} contentContainerStyle={styles.content}>
      {hasLeave && (
        <FigureGrid
          title={t('timesheet:paid_leave')}
          figures={[
            {
              caption: t('timesheet:paid_hours'),
              value: leaveRequestsHours
                ? t('timesheet:valuehours', { count: roundNumber(leaveRequestsHours, 2) })
                : '-',
            },
            {
              caption: t('timesheet:paid_days'),
              value: leaveRequestsDays
                ? t('timesheet:valuedays', { count: roundNumber(leaveRequestsDays, 2) })
                : '-',
            },
            { caption: t('timesheet:paid_amount'), value: moneyOrNone(leaveRequestsPaidAmount) },
          ]}
        />
      )}
      <FigureGrid
        title={t('timesheet:total')}
        figures={[
          {
            caption: t('timesheet:totalPlanned'),
            value: formatDuration(timesheet.plannedHoursDuration, 'shortTime'),
          },
          {
            caption: t('timesheet:totalWorked'),
            value: formatDuration(timesheet.workedHoursDuration, 'shortTime'),
          },
          {
            caption: t('timesheet:timeReg'),
            value: formatDuration(timesheet.regularHoursDuration, 'shortTime'),
          },
          {
            caption: t('timesheet:timeOver'),
            value: formatDuration(timesheet.overtimeHoursDuration, 'shortTime'),
          },
          {
            caption: t('timesheet:totalPremium'),
            value: moneyOrNone(timesheet.premiumsPaidAmount),
          },
          ...(expensesPaidAmount > 0
            ? [{ caption: t('timesheet:totalExpense'), value: formatMoney(expensesPaidAmount) }]
            : []),
          {
            caption: t('timesheet:totalAmount'),
            value: formatMoney(timesheet.paidAmount ?? 0),
            isMain: true,
          },
        ]}
      />
    </ScrollView>
  );
}

/**
 * Without flexGrow 0 the scroll view would stretch into free space even when its content is short.
 */
const styles = StyleSheet.create({
  // Large texts would leave nothing to the list above.
  frame: {
    flexGrow: 0,
    flexShrink: 0,
    maxHeight: '50%',
    backgroundColor: theme.colors.white,
    ...theme.shadows.ios,
  },
  content: { gap: 14, padding: 16 },
});
