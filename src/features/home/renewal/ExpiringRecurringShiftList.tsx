import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { EventStats } from '@/model/scheduling/event/EventStats';
import {
  DashboardEventRecurringNavigatorRoute,
  type DashboardEventRecurringParams,
} from '@/routes/home';
import type { ScreenProps } from '@/routes/main';
import { type DialogOptions, useDialogsContext } from '@/session/DialogsContext';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/display/EmptyState';
import { LongList } from '@/ui/list/LongList';
import { theme } from '@/ui/theme';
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
  const renewAll = (eventIds: string[]) =>
    confirm(
      () => void renewAllEventExpire(eventIds),
      question(t('dashboard:renewList.renewAllConfirmation', { count: eventIds.length })),
    );
  const remove = (eventId: string) =>
    confirm(
      () => void removeEventExpire(eventId),
      question(t('dashboard:renewList.removeConfirmation')),
    );
  return (
    <View style={styles.screen}>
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
              onPress={() => renewAll(eventsExpire.map(({ _id }) => _id))}
            >
              {t('dashboard:renewList.renewAll')}
            </Button>
          ) : null
        }
        renderRow={(event) => (
          <ExpiringRecurringShiftItem
            event={event}
            isBusy={isRunning}
            onPressRemove={() => remove(event._id)}
            onPressRenew={() => navigation.navigate(Detail, { event })}
          />
        )}
        empty={<EmptyState stats={EventStats.ExpiringSoon} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white } });
