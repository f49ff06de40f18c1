/*
 * Lists pay periods and opens the one that is pressed. The periods come from one request, but the
 * hours and pay of each come from a request that its own row makes. That is why only a few rows
 * are drawn at first and a button adds more, with the number of drawn rows kept as state of the
 * screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { refreshKeys } from '@/http/refreshQueries';
import { useFailure } from '@/http/useFailure';
import { useRead } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import type { TimesheetPeriod } from '@/model/scheduling/timesheet/TimesheetPeriod';
import { type TimesheetParams, TimesheetRoute } from '@/routes/clocking';
import type { ScreenProps } from '@/routes/main';
import { useShowError } from '@/http/useShowError';
import { Button } from '@/ui/Button';
import { EmptyView } from '@/ui/display/EmptyView';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { timesheetService } from '../timesheetService';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import { useTimesheetByPeriod } from '../useTimesheetByPeriod';
import { SpanRow } from './SpanRow';

type Props = ScreenProps<TimesheetParams, TimesheetRoute.TimesheetPeriodListView>;

/** Each row asks the service to add up a whole period. */
const AT_ONCE = 3;

/** The member's pay periods, the latest first. */
export function TimesheetPeriodListScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const showError = useShowError();
  // Grows by three with each press: of 7 periods it shows 3, then 6, then all, and the button goes
  // once the count reaches the length.
  const [count, setCount] = useState(AT_ONCE);
  const { data: periods, ...read } = useRead(timesheetService.getPeriods.query());
  useFailure(read, showError);
  // Refreshes the periods and the grouped hours together, since the rows show figures from the
  // second. The count falls back to three after the refresh has finished, so the list does not
  // shrink while it runs.
  const refresh = async () => {
    await refreshKeys([timesheetService.getPeriods.key(), timesheetService.getGrouped.key()]);
    setCount(AT_ONCE);
  };
  // Until the periods are loaded, data is undefined rather than an empty list, and there is no
  // button.
  return (
    <Screen backgroundColor={theme.colors.grey[100]}>
      <LongList
        data={periods?.slice(0, count)}
        read={{ ...read, refresh }}
        keyOf={({ endDate }) => `${endDate}`}
        renderRow={(period) => <TimesheetPeriodRow period={period} navigation={navigation} />}
        footer={
          periods && count < periods.length ? (
            <View style={styles.more}>
              <Button color="primary" variant="text" onPress={() => setCount(count + AT_ONCE)}>
                {t('timesheet:list.loadMore')}
              </Button>
            </View>
          ) : undefined
        }
        empty={<EmptyView text={t('timesheet:list.emptyView')} />}
      />
    </Screen>
  );
}

interface RowProps extends Pick<Props, 'navigation'> {
  period: TimesheetPeriod;
}

/**
 * A component of its own, because each period needs its own call of the hooks, and these cannot be
 * called in a loop of changing length.
 */
function TimesheetPeriodRow({ period, navigation }: RowProps) {
  const read = useCompanyTime();
  const [fromDate, toDate] = [read(period.startDate), read(period.endDate)];
  // Only the error is taken from the read. It becomes the dash of the row, so one period that
  // fails leaves the other rows as they are.
  const {
    timesheetByPeriod,
    read: { error },
  } = useTimesheetByPeriod(fromDate, toDate);
  return (
    <SpanRow
      from={fromDate}
      to={toDate}
      timesheet={timesheetByPeriod}
      isUnknown={!!error}
      onPress={() => navigation.navigate(TimesheetRoute.TimesheetPeriodView, { fromDate, toDate })}
    />
  );
}

const styles = StyleSheet.create({
  more: { alignItems: 'center', padding: 8 },
});
