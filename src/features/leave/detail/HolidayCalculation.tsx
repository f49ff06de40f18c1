/*
 * Puts into words how the hours of a holiday were arrived at, from what the request carries.
 * Without a kind of calculation it draws nothing, and a fixed one gives a single line with the
 * hours. Any other kind gets a sentence on the period and the rate, then three chips for what was
 * counted in.
 */
import type { DateTime } from 'luxon';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { roundNumber } from '@/model/formatting/roundNumber';
import { LeaveRequestHoursCalculation } from '@/model/scheduling/leave/LeaveRequest';
import type { HolidayLeaveRequestWithRelations } from '@/model/scheduling/leave/LeaveRequestWithRelations';
import { Chip } from '@/ui/display/Chip';
import { Text } from '@/ui/Text';

const { FIXED, PRORATE_VARIABLE } = LeaveRequestHoursCalculation;

/** How the indemnity of a holiday comes about. */
export function HolidayCalculation({
  leaveRequest,
}: {
  leaveRequest: HolidayLeaveRequestWithRelations;
}) {
  const { t, i18n } = useTranslation();
  const { formatDate, formatPercentage } = useLocalization();
  const { calculationFromDateTime: from, calculationToDateTime: to } = leaveRequest;
  const { hoursCalculation, hoursToWithdraw = 0, rate } = leaveRequest;
  // The early returns have to stay below the hooks, which must run in the same order on every
  // render.
  if (!hoursCalculation) return null;
  if (hoursCalculation === FIXED)
    return (
      <Text>
        {`${t('leaveRequests:holidays.calculationType.fixed')}: ${t('formats.duration.hours', { count: roundNumber(hoursToWithdraw, 2) })}`}
      </Text>
    );

  // Takes the place of a missing date, period or rate, so that the sentence stays whole.
  const none = t('notDefined');
  const writeDate = (date: DateTime | undefined) => (date ? formatDate(date) : none);
  const writePeriod = () => {
    if (!from || !to) return none;
    // As calendars count: a clock change makes no week longer.
    const weeks = to.diff(from, 'weeks').weeks;
    // 1 to 29 March is written as 4 weeks; 1 to 31 March is no whole number of weeks and becomes
    // 30 days.
    return Number.isInteger(weeks)
      ? t('formats.duration.weeks', { count: weeks })
      : t('formats.duration.days', { count: roundNumber(to.diff(from, 'days').days, 2) });
  };
  const explanation =
    hoursCalculation === PRORATE_VARIABLE
      ? 'leaveRequests:holidays.prorateVariableExplanation'
      : 'leaveRequests:holidays.prorateExplanation';
  // The const assertion keeps each pair a tuple, so key and flag have their own types below.
  const included = [
    ['leaveRequests:holidays.manageHoliday.includePaidLeaves', leaveRequest.includeLeaves],
    ['leaveRequests:holidays.manageHoliday.includeOvertime', leaveRequest.includeOvertime],
    ['leaveRequests:holidays.manageHoliday.includePremiums', leaveRequest.includePremiums],
  ] as const;
  // The rule turns the rate into a fraction: 0.04 gives 1 ∕ 25. A rate of 0 counts as missing,
  // which also avoids dividing by it. Each chip sits in an accessible view whose label adds yes or
  // no, as the icon and the colour alone would not tell a screen reader.
  return (
    <>
      <Text>
        {`${t('leaveRequests:holidays.calculationType.prorate')}: ${t(explanation, {
          period: writePeriod(),
          periodFrom: writeDate(from),
          periodTo: writeDate(to),
          rate: rate ? formatPercentage(rate, 2) : none,
          rule: rate ? `1 ∕ ${i18n.writeNumber(roundNumber(1 / rate, 2))}` : none,
        })}`}
      </Text>
      <View style={styles.chips}>
        {included.map(([key, isIncluded]) => (
          <View
            key={key}
            accessible
            role="img"
            aria-label={`${t(key)}: ${t(isIncluded ? 'yes' : 'no')}`}
          >
            <Chip
              fullWidth
              startIcon={isIncluded ? 'material/check' : 'material/close'}
              color={isIncluded ? 'success' : 'neutral'}
            >
              {t(key)}
            </Chip>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
