import { useState } from 'react';
import { useEventCommandContext } from '@/features/shifts/commands/EventCommandContext';
import { useScheduleEventCommands } from '@/features/shifts/commands/useScheduleEventCommands';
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
import { Screen } from '@/ui/Screen';
import { toggleId } from '@/ui/selection/selectedIds';
import { TabPages } from '@/ui/selection/TabPages';
import { InviteMoreAllTab } from './InviteMoreAllTab';
import { InviteMoreAvailableTab } from './InviteMoreAvailableTab';

const { CREATE_INVITATIONS } = EventActionCode;

/** Offers a shift to further employees. It closes once they are invited. */
export default function EventInviteMoreScreen({
  route: { params },
  navigation,
}: ScreenProps<EventDetailParams, EventDetailModalRoute.InviteMore>) {
  const { t } = useTranslation();
  const { event, error, refreshEvent } = useEvent(params);
  const { createCommand } = useScheduleEventCommands();
  const { executeCommand } = useEventCommandContext();
  const [selectedIds, setSelectedIds] = useState<readonly string[]>([]);
  const invite = () => {
    const command =
      event && createCommand(event, CREATE_INVITATIONS, { memberIds: [...selectedIds] });
    if (command) void executeCommand(command, () => navigation.goBack());
  };
  const tab = event && {
    event,
    selectedIds,
    onPressItem: (id: string) => setSelectedIds((ids) => toggleId(ids, id)),
  };
  return (
    <Screen>
      <HeaderCheck
        label={t('members:detail.inviteMore')}
        disabled={!selectedIds.length}
        onPress={invite}
      />
      {tab ? (
        <TabPages
          tabs={[
            {
              name: EventDetailInviteMoreRoute.Available,
              title: t('event:tabs.available'),
              content: <InviteMoreAvailableTab {...tab} />,
            },
            {
              name: EventDetailInviteMoreRoute.All,
              title: t('event:tabs.all'),
              content: <InviteMoreAllTab {...tab} />,
            },
          ]}
        />
      ) : (
        <NotLoaded error={error} refresh={refreshEvent} />
      )}
    </Screen>
  );
}
