import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { Member } from '@/model/organisation/Member';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { MainParams } from '@/routes/main';
import { useCloseScreen } from '@/ui/useCloseScreen';
import type { ActionCode } from './ActionCode';
import { actionTable } from './actionTable';
import { LazyEventCommandDialogs } from './LazyEventCommandDialogs';
import type { EventCommandExtraParams, ScheduleEventBaseCommand } from './ScheduleEventBaseCommand';

/** Whether the member decides about whole series of the shift's team. */
const checkCanChangeRecurrence = (
  member: Member | undefined,
  { teamId }: ScheduleEventWithRelations,
): boolean => !!member?.isAdmin || (!!teamId && !!member?.managedTeamIds?.includes(teamId));

/** Makes commands for `executeCommand`, one for each press. */
export function useScheduleEventCommands() {
  const navigation = useNavigation<NavigationProp<MainParams>>();
  const closeScreen = useCloseScreen();
  const member = useCurrentMember();
  useEffect(() => void LazyEventCommandDialogs.prepare(), []);

  /** Nothing for an action that this app does not know. */
  function createCommand(
    event: ScheduleEventWithRelations,
    actionCode: ActionCode,
    extraParams: EventCommandExtraParams = {},
  ): ScheduleEventBaseCommand | undefined {
    const Command = actionTable[actionCode]?.command;
    return (
      Command &&
      new Command(event, {
        navigation,
        closeScreen,
        extraParams,
        currentMemberId: member?._id ?? '',
        userCanChangeRecurrence: checkCanChangeRecurrence(member, event),
      })
    );
  }
  return { createCommand };
}
