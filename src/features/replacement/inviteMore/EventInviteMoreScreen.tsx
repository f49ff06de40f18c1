/*
 * Lets a planner tick employees in two tabs and invites them to the shift with one press in the
 * header. The screen loads the shift, owns the ticked ids and hands both to the tabs, which keep
 * their own search text. Until the shift is known, NotLoaded stands in for the tabs. The header
 * check runs the invitation action with the ids from both tabs together.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useRunAction } from '@/features/shifts/commands/useRunAction';
import { useEvent } from '@/features/shifts/events/useEvent';
import { useTranslation } from '@/i18n/useTranslation';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import type { ScreenProps } from '@/routes/main';
import {
  EventDetailInviteMoreRoute,
  type EventDetailModalRoute,
  type EventDetailParams,
} from '@/routes/shifts';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { TabPages } from '@/ui/layout/TabPages';
import { Screen } from '@/ui/Screen';
import { toggleId } from '@/ui/selection/selectedIds';
import { LiveText } from '@/ui/LiveText';
import { theme } from '@/ui/theme';
import { useCloseScreen } from '@/ui/useCloseScreen';
import { InviteMoreAllTab } from './InviteMoreAllTab';
import { InviteMoreAvailableTab } from './InviteMoreAvailableTab';

const { CREATE_INVITATIONS } = EventActionCode;

/** Offers a shift to further employees. It closes once they are invited. */
export default function EventInviteMoreScreen({
  route: { params },
}: ScreenProps<EventDetailParams, EventDetailModalRoute.InviteMore>) {
  const { t } = useTranslation();
  const { event, error, refreshEvent } = useEvent(params);
  // Closing is handed to the action instead of being called after the press, so the screen does
  // not close by the press itself.
  const { run } = useRunAction(event, useCloseScreen());
  // Kept here and not in a tab, so that ticks from one tab also show in the other and the count
  // covers both.
  const [selectedIds, setSelectedIds] = useState<readonly string[]>([]);
  const tab = event && {
    event,
    selectedIds,
    // Starts from the latest ids, not from those of the last render, so two quick presses do not
    // overwrite each other.
    onPressItem: (id: string) => setSelectedIds((ids) => toggleId(ids, id)),
  };
  return (
    <Screen>
      <HeaderCheck
        label={t('members:detail.inviteMore')}
        disabled={!selectedIds.length}
        onPress={() => void run(CREATE_INVITATIONS, { memberIds: [...selectedIds] })}
      />
      {tab ? (
        <TabPages
          tabs={[
            {
              name: EventDetailInviteMoreRoute.Available,
              title: t('event:tabs.available'),
              // A function, because the empty list of this tab offers a button that opens the
              // other one.
              content: (open) => (
                <InviteMoreAvailableTab
                  {...tab}
                  showAll={() => open(EventDetailInviteMoreRoute.All)}
                />
              ),
            },
            {
              name: EventDetailInviteMoreRoute.All,
              title: t('event:tabs.all'),
              content: <InviteMoreAllTab {...tab} />,
            },
          ]}
        />
      ) : (
        <NotLoaded error={error} refresh={refreshEvent} leadsBack />
      )}
      {selectedIds.length > 0 && (
        // A search hides who was ticked before it.
        <LiveText role="status" weight="semiBold" style={styles.count}>
          {t('event:manageShift.employeesWillBeInvited', { count: selectedIds.length })}
        </LiveText>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  count: {
    padding: 16,
    textAlign: 'center',
    borderTopWidth: 1,
    borderColor: theme.colors.grey[200],
  },
});
