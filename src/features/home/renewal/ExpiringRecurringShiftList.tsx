import { useTranslation } from '@/i18n/useTranslation';
import { EventStats } from '@/model/scheduling/event/EventStats';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import {
  DashboardEventRecurringNavigatorRoute,
  type DashboardEventRecurringParams,
} from '@/routes/home';
import type { ScreenProps } from '@/routes/main';
import { type DialogOptions, useDialogsContext } from '@/http/DialogsContext';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/display/EmptyState';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { ExpiringRecurringShiftItem } from './ExpiringRecurringShiftItem';
import { useEventExpire, useRenewal } from './useEventExpire';

const { Detail, List } = DashboardEventRecurringNavigatorRoute;

export function ExpiringRecurringShiftList({
  navigation,
}: ScreenProps<DashboardEventRecurringParams, typeof List>) {
  const { t } = useTranslation();
  const { confirm } = useDialogsContext();
  const { eventsExpire, read } = useEventExpire();
  const { isRunning, removeEventExpire, renewAllEventExpire } = useRenewal();

  const question = (message: string): DialogOptions => ({
    title: t('warning'),
    message,
    okLabel: t('shared:actions.confirm'),
    variant: 'success',
  });
  const renewAll = (events: readonly ScheduleEvent[]) =>
    confirm(
      () => void renewAllEventExpire(events),
      question(t('dashboard:renewList.renewAllConfirmation', { count: events.length })),
    );
  const remove = (event: ScheduleEvent) =>
    confirm(
      () => void removeEventExpire(event),
      question(t('dashboard:renewList.removeConfirmation')),
    );
  return (
    <Screen>
      <LongList
        data={eventsExpire}
        read={read}
        keyOf={({ _id }) => _id}
        header={
          eventsExpire?.length ? (
            <Button
              variant="text"
              color="primary"
              loading={isRunning}
              onPress={() => renewAll(eventsExpire)}
            >
              {t('dashboard:renewList.renewAll')}
            </Button>
          ) : null
        }
        renderRow={(event) => (
          <ExpiringRecurringShiftItem
            event={event}
            isBusy={isRunning}
            onPressRemove={() => remove(event)}
            onPressRenew={() => navigation.navigate(Detail, { event })}
          />
        )}
        empty={<EmptyState stats={EventStats.ExpiringSoon} />}
      />
    </Screen>
  );
}
