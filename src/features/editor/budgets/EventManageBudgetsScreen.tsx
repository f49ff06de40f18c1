/*
 * Shows what a shift leaves of the budgets it touches, under one heading for each week. `request`
 * and `stored` come with the route; `useImpactedBudgets` turns them into a list of budgets that
 * each hold their weeks, and `groupByPeriod` turns that around into weeks that hold their budgets.
 * `BudgetEntry` then has `describePeriod` put the figures into words. The returns run from no
 * answer yet, through nothing to show, to the groups, so the last one can count on budgets being
 * there.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { BudgetPeriod, ValidateBudget } from '@/model/scheduling/budget/ValidateBudget';
import type { ScreenProps } from '@/routes/main';
import type { EventManageModalRoute, EventManageParams } from '@/routes/shiftEditor';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { Screen } from '@/ui/Screen';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { describePeriod, getFormattedValue } from './formatBudget';
import { groupByPeriod } from './groupByPeriod';
import { useImpactedBudgets } from './useImpactedBudgets';

const { grey, highlight } = theme.colors;

/** What the shift leaves of each budget, week by week. */
export function EventManageBudgetsScreen({
  route,
}: ScreenProps<EventManageParams, EventManageModalRoute.Budgets>) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const readTime = useCompanyTime();
  const { request, stored, isEdited } = route.params;
  const { data: budgets, ...read } = useImpactedBudgets(request, stored);
  // Without a request the query is disabled and no data is on its way, so that case has to pass on
  // to the hint below instead of waiting here.
  if (request && !budgets)
    return (
      <Screen>
        <NotLoaded {...read} />
      </Screen>
    );
  // Two cases end here: the service found no budget, or there was no request to ask with, as
  // `getBudgetsRequest` gives none before team and position are chosen. The text depends on which
  // it is.
  if (!budgets?.length)
    return (
      <Screen style={styles.empty}>
        <Text style={styles.message}>
          {t(
            request
              ? 'event:manageShift.budgets.noneToShow'
              : 'event:manageShift.budgets.selectTslFirst',
          )}
        </Text>
      </Screen>
    );
  return (
    <Screen scroll style={styles.page}>
      {groupByPeriod(budgets).map((entries) => {
        const [first] = entries;
        if (!first) return null;
        // Both dates make up the key by which the entries were grouped, so those of the first hold
        // for the whole group.
        const { fromDate, toDate } = first.period;
        const dates = [fromDate, toDate].map((day) => formatDate(readTime(day)));
        return (
          <View key={`${fromDate} ${toDate}`} style={styles.group}>
            <Text role="heading" weight="bold" size={16}>
              {`${t('event:manageShift.budgets.title')} ${dates.join(' - ')}`}
            </Text>
            {entries.map((entry, index) => (
              <BudgetEntry key={index} {...entry} isEdited={isEdited} />
            ))}
          </View>
        );
      })}
    </Screen>
  );
}

interface EntryProps {
  budget: ValidateBudget;
  period: BudgetPeriod;
  isEdited: boolean;
}

function BudgetEntry({ budget, period, isEdited }: EntryProps) {
  const { t } = useTranslation();
  const { formatMoney } = useLocalization();
  const nameOf = useNameOf();
  // Ties the figures to the unit of this budget, so that `describePeriod` can word hours and money
  // alike.
  const write = (value: number) => getFormattedValue(formatMoney, value, budget.type);
  return (
    <View style={styles.entry}>
      <Text>
        <Text weight="bold">{nameOf(budget)}</Text>{' '}
        <Text color={grey[700]}>{`${write(budget.value)} / ${t('formats.date.week')}`}</Text>
      </Text>
      <Text color={period.willExceedBudget ? highlight.high : grey[800]}>
        {describePeriod(period, write, isEdited)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 16 },
  empty: { justifyContent: 'center', padding: 24 },
  message: { textAlign: 'center' },
  group: { gap: 12 },
  entry: { gap: 4, paddingStart: 12, borderStartWidth: 3, borderColor: grey[300] },
});
