/*
 * Shows one pay period week by week, with its totals below the list. The dates come with the
 * route, and a single read of the period yields both the weeks and the totals. Pressing a week
 * passes on its key together with the dates of the period, not the week's figures.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { formatDateSpan } from '@/model/time/shortFormats';
import { type TimesheetParams, TimesheetRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { EmptyView } from '@/ui/display/EmptyView';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { TimesheetTotalsFooter } from '../totals/TimesheetTotalsFooter';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { useTimesheetByPeriod } from '../useTimesheetByPeriod';
import { SpanRow } from './SpanRow';

type Props = ScreenProps<TimesheetParams, TimesheetRoute.TimesheetPeriodView>;

/** The weeks of a pay period, and what they add up to. */
export function TimesheetPeriodScreen({ navigation, route }: Props) {
  const { fromDate, toDate } = route.params;
  const { t } = useTranslation();
  const readTime = useCompanyTime();
  // Undefined until the answer is there. The list then gets no data and the footer is left out,
  // while the title needs only the dates.
  const { timesheetByPeriod: timesheet, read } = useTimesheetByPeriod(fromDate, toDate);
  // The rows need no isUnknown, as a week is drawn only from an answer that has arrived.
  return (
    <Screen backgroundColor={theme.colors.grey[100]}>
      <NavigationOptions navigationOptions={{ title: formatDateSpan(fromDate, toDate) }} />
      <LongList
        data={timesheet && Object.entries(timesheet.weeks)}
        read={read}
        keyOf={([weekTs]) => weekTs}
        renderRow={([weekTs, week]) => (
          <SpanRow
            from={readTime(week.from)}
            to={readTime(week.to)}
            timesheet={week}
            onPress={() =>
              navigation.navigate(TimesheetRoute.TimesheetWeekView, { weekTs, fromDate, toDate })
            }
          />
        )}
        empty={<EmptyView text={t('timesheet:list.emptyView')} />}
      />
      {timesheet && <TimesheetTotalsFooter timesheet={timesheet} />}
    </Screen>
  );
}
