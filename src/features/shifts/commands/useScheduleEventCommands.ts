import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { Member } from '@/model/organisation/Member';
import { useGroupId } from '@/model/organisation/useGroupId';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { MainParams } from '@/routes/main';
import { useCloseScreen } from '@/ui/useCloseScreen';
import type { ActionCode } from './ActionCode';
import * as answering from './answerCommands';
import { LazyEventCommandDialogs } from './LazyEventCommandDialogs';
import * as opening from './openingCommands';
import * as requesting from './requestCommands';
import type {
  CommandOrigin,
  EventCommandExtraParams,
  ScheduleEventBaseCommand,
} from './ScheduleEventBaseCommand';
import * as staffing from './staffingCommands';
import * as changing from './stateCommands';

type Command = new (
  event: ScheduleEventWithRelations,
  origin: CommandOrigin,
) => ScheduleEventBaseCommand;

/** Actions without a command are offered elsewhere, or not in this app. */
const commands: Partial<Record<ActionCode, Command>> = {
  ACCEPT_SWAP: answering.ScheduleEventAcceptSwapCommand,
  ANSWER_NO: answering.ScheduleEventAnswerNoCommand,
  ANSWER_SWAP: opening.ScheduleEventAnswerSwapCommand,
  ANSWER_SWAP_FINAL_CHOICE: requesting.ScheduleEventAnswerSwapFinalChoiceCommand,
  ANSWER_SWAP_NO: requesting.ScheduleEventAnswerSwapNoCommand,
  ANSWER_SWAP_YES: requesting.ScheduleEventAnswerSwapYesCommand,
  ANSWER_YES: answering.ScheduleEventAnswerYesCommand,
  ANSWER_YES_AS_MANAGER: answering.ScheduleEventAnswerYesAsManagerCommand,
  APPROVE_EVENT: answering.ScheduleEventApproveCommand,
  APPROVE_REQUEST: answering.ScheduleEventApproveRequestCommand,
  APPROVE_SWAP_AS_MANAGER: requesting.ScheduleEventApproveSwapAsManagerCommand,
  APPROVE_SWAP_FINAL_CHOICE: opening.ScheduleEventApproveSwapFinalChoiceCommand,
  APPROVE_SWAP_REQUEST: opening.ScheduleEventApproveSwapRequestCommand,
  ASSIGN: opening.ScheduleEventAssignCommand,
  ASSIGN_CANDIDATE: staffing.ScheduleEventAssignCandidateCommand,
  CANCEL_EVENT: changing.ScheduleEventCancelCommand,
  CANCEL_INVITATION: staffing.ScheduleEventCancelInvitationCommand,
  CANCEL_REPLACEMENT_REQUEST: requesting.ScheduleEventCancelRemplacementCommand,
  CANCEL_SWAP_REQUEST: requesting.ScheduleEventCancelSwapCommand,
  CLOCKING_VALIDATION: staffing.ScheduleEventClockingValidationCommand,
  CONFIRM_EVENT: answering.ScheduleEventConfirmStandbyCommand,
  CREATE_INVITATIONS: staffing.ScheduleEventCreateInvitationsCommand,
  CREATE_LEAVE_REQUEST: opening.ScheduleEventCreateLeaveRequestCommand,
  CREATE_REPLACEMENT_REQUEST: opening.ScheduleEventRequestReplacementCommand,
  CREATE_SWAP_REQUEST: opening.ScheduleEventRequestSwapCommand,
  DELETE_EVENT: changing.ScheduleEventDeleteCommand,
  DENY_EVENT: answering.ScheduleEventDenyCommand,
  DENY_REQUEST: answering.ScheduleEventDenyRequestCommand,
  DISMISS_REQUEST: requesting.ScheduleEventDismissRequestCommand,
  EDIT_EVENT: opening.ScheduleEventEditEventCommand,
  EDIT_MARKET_EVENT: opening.ScheduleEventEditMarketEventCommand,
  GO_BACK: opening.ScheduleEventGoBackCommand,
  INVITE_NEXT: staffing.ScheduleEventInviteNextCommand,
  PUBLISH_EVENT: changing.ScheduleEventPublishCommand,
  PUBLISH_TO_MARKET: changing.ScheduleEventPublishMarketCommand,
  REASSIGN: opening.ScheduleEventAssignCommand,
  REQUEST_REPLACEMENT: opening.ScheduleEventRequestReplacementCommand,
  REQUEST_SWAP: opening.ScheduleEventRequestSwapCommand,
  RESEND_INVITATION: staffing.ScheduleEventResendInvitationCommand,
  RESTORE_EVENT: changing.ScheduleEventRestoreCommand,
  SET_DRAFT: changing.ScheduleEventSetDraftCommand,
  SET_OPEN: changing.ScheduleEventSetOpenCommand,
  SWAP_FINAL_CHOICE: opening.ScheduleEventSwapFinalChoiceCommand,
  UNPUBLISH_FROM_MARKET: changing.ScheduleEventUnpublishMarketCommand,
};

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
  const groupId = useGroupId();
  useEffect(() => void LazyEventCommandDialogs.prepare(), []);

  /** Nothing for an action that this app does not know. */
  function createCommand(
    event: ScheduleEventWithRelations,
    actionCode: ActionCode,
    extraParams: EventCommandExtraParams = {},
  ): ScheduleEventBaseCommand | undefined {
    const Command = commands[actionCode];
    return (
      Command &&
      new Command(event, {
        navigation,
        closeScreen,
        groupId,
        extraParams,
        currentMemberId: member?._id ?? '',
        userCanChangeRecurrence: checkCanChangeRecurrence(member, event),
      })
    );
  }
  return { createCommand };
}
