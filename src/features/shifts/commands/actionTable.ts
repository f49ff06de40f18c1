import type { ComponentProps } from 'react';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { Dialog } from '@/ui/overlay/Dialog';
import { theme } from '@/ui/theme';
import type { ActionCode } from './ActionCode';
import * as answering from './answerCommands';
import * as opening from './openingCommands';
import * as requesting from './requestCommands';
import type { CommandOrigin, ScheduleEventBaseCommand } from './ScheduleEventBaseCommand';
import * as staffing from './staffingCommands';
import * as changing from './stateCommands';

type Command = new (
  event: ScheduleEventWithRelations,
  origin: CommandOrigin,
) => ScheduleEventBaseCommand;

type DialogLook = Pick<
  ComponentProps<typeof Dialog>,
  'iconName' | 'iconVariant' | 'customIconStyle' | 'badgeIcon' | 'badgeVariant' | 'skipModal'
>;
type QuestionText = keyof typeof import('@/i18n/locales/en/event.json').detail.actionConfirmation;
type Question = readonly [look: DialogLook, text?: QuestionText];

type ButtonLook = {
  icon?: string;
  iconColor?: string;
  /** Filled with the app's colour: it leads on to something. */
  fill?: string;
  /** Filled while it is the person's answer. */
  markedFill?: string;
};

/** Under the state of the shift, at the foot of its card, and at the bottom of the screen. */
export type ActionPlace = 'status' | 'more' | 'bar';

type EventActionEntry = {
  /** Without one, the action is offered elsewhere or not in this app. */
  command?: Command;
  /** How the dialog looks that asks whether it is meant, and what it asks. */
  question?: Question | ((event: ScheduleEvent, memberId: string) => Question);
  /** Without one it is grey and has no icon. */
  button?: ButtonLook;
  /** Where it has a button on the screen of the shift, besides its line in the menu. */
  place?: ActionPlace;
};

const { custom, error, highlight, primary, success } = theme.colors;

export const accept: DialogLook = { iconName: 'material/check', iconVariant: 'success' };
const answer: DialogLook = { ...accept, customIconStyle: { marginLeft: 4 } };
const refuse: DialogLook = { iconName: 'material/close', iconVariant: 'error' };
const publish: DialogLook = {
  iconName: 'custom/tandro',
  iconVariant: 'recruitment',
  badgeIcon: 'custom/export-arrow',
};
const unpublish: DialogLook = { ...publish, iconVariant: 'neutral', badgeVariant: 'reversed' };

const check: ButtonLook = { icon: 'material/check', iconColor: success[500] };
// White on a lighter green could hardly be read.
const approval: ButtonLook = { ...check, markedFill: success[700] };
const interest: ButtonLook = { ...approval, icon: 'custom/raised-hand-circle' };
const close: ButtonLook = { icon: 'material-community/close', iconColor: error[700] };
const refusal: ButtonLook = { ...close, markedFill: highlight.high };
const request: ButtonLook = { fill: primary[500] };
const decision: ButtonLook = { ...request, icon: 'material-community/help-circle-outline' };

/** Everything that people do with a shift. */
export const actionTable: Partial<Record<ActionCode, EventActionEntry>> = {
  // Answers
  ANSWER_YES: {
    command: answering.ScheduleEventAnswerYesCommand,
    question: [answer, 'interested'],
    button: interest,
    place: 'bar',
  },
  ANSWER_NO: {
    command: answering.ScheduleEventAnswerNoCommand,
    question: [refuse, 'notInterested'],
    button: refusal,
    place: 'bar',
  },
  ANSWER_YES_AS_MANAGER: {
    command: answering.ScheduleEventAnswerYesAsManagerCommand,
    question: [answer, 'takeShift'],
    button: { ...request, icon: interest.icon },
    place: 'bar',
  },
  APPROVE_EVENT: {
    command: answering.ScheduleEventApproveCommand,
    question: [answer, 'approve'],
    button: approval,
    place: 'bar',
  },
  DENY_EVENT: {
    command: answering.ScheduleEventDenyCommand,
    question: [refuse, 'decline'],
    button: refusal,
    place: 'bar',
  },
  APPROVE_REQUEST: {
    command: answering.ScheduleEventApproveRequestCommand,
    question: [answer, 'approve'],
    button: { ...request, icon: check.icon },
    place: 'status',
  },
  DENY_REQUEST: {
    command: answering.ScheduleEventDenyRequestCommand,
    question: [refuse, 'decline'],
    button: refusal,
  },
  CONFIRM_EVENT: {
    command: answering.ScheduleEventConfirmStandbyCommand,
    question: [answer, 'confirmStandBy'],
    button: approval,
    place: 'bar',
  },

  // Replacements and swaps
  REQUEST_REPLACEMENT: {
    command: opening.ScheduleEventRequestReplacementCommand,
    button: request,
    place: 'more',
  },
  CREATE_REPLACEMENT_REQUEST: {
    command: opening.ScheduleEventRequestReplacementCommand,
    button: request,
  },
  CANCEL_REPLACEMENT_REQUEST: {
    command: requesting.ScheduleEventCancelRemplacementCommand,
    question: (event, memberId) => [
      refuse,
      event.getIsAssignedToMember(memberId)
        ? 'cancelReplacementTextEmployee'
        : 'cancelReplacementText',
    ],
  },
  REQUEST_SWAP: {
    command: opening.ScheduleEventRequestSwapCommand,
    button: request,
    place: 'more',
  },
  CREATE_SWAP_REQUEST: {
    command: opening.ScheduleEventRequestSwapCommand,
    button: request,
  },
  CANCEL_SWAP_REQUEST: {
    command: requesting.ScheduleEventCancelSwapCommand,
    question: [refuse, 'cancelSwapText'],
    button: close,
    place: 'more',
  },
  // Asks as one of the two that it stands for.
  DISMISS_REQUEST: {
    command: requesting.ScheduleEventDismissRequestCommand,
    button: close,
    place: 'more',
  },
  ANSWER_SWAP: {
    command: opening.ScheduleEventAnswerSwapCommand,
    button: decision,
    place: 'status',
  },
  ANSWER_SWAP_YES: {
    command: requesting.ScheduleEventAnswerSwapYesCommand,
    button: interest,
  },
  ANSWER_SWAP_NO: {
    command: requesting.ScheduleEventAnswerSwapNoCommand,
    button: refusal,
  },
  ACCEPT_SWAP: {
    command: answering.ScheduleEventAcceptSwapCommand,
    question: [accept, 'swapShift'],
  },
  SWAP_FINAL_CHOICE: {
    command: opening.ScheduleEventSwapFinalChoiceCommand,
    button: decision,
    place: 'status',
  },
  ANSWER_SWAP_FINAL_CHOICE: {
    command: requesting.ScheduleEventAnswerSwapFinalChoiceCommand,
    button: {
      icon: 'material-community/swap-horizontal-circle-outline',
      iconColor: custom.swap.yellow,
    },
  },
  APPROVE_SWAP_REQUEST: {
    command: opening.ScheduleEventApproveSwapRequestCommand,
    button: decision,
    place: 'status',
  },
  APPROVE_SWAP_FINAL_CHOICE: {
    command: opening.ScheduleEventApproveSwapFinalChoiceCommand,
    button: decision,
    place: 'status',
  },
  APPROVE_SWAP_AS_MANAGER: {
    command: requesting.ScheduleEventApproveSwapAsManagerCommand,
    button: check,
  },
  GO_BACK: { command: opening.ScheduleEventGoBackCommand },

  // Who gets it
  ASSIGN: { command: opening.ScheduleEventAssignCommand },
  REASSIGN: {
    command: opening.ScheduleEventAssignCommand,
    question: [accept, 'forceAccept'],
  },
  ASSIGN_V2: { question: [accept, 'forceAccept'] },
  ASSIGN_CANDIDATE: { command: staffing.ScheduleEventAssignCandidateCommand },
  CREATE_INVITATIONS: { command: staffing.ScheduleEventCreateInvitationsCommand },
  INVITE_NEXT: {
    command: staffing.ScheduleEventInviteNextCommand,
    question: [accept, 'inviteNext'],
  },
  RESEND_INVITATION: {
    command: staffing.ScheduleEventResendInvitationCommand,
    question: [accept, 'resendInvitation'],
  },
  CANCEL_INVITATION: {
    command: staffing.ScheduleEventCancelInvitationCommand,
    question: [refuse, 'cancelInvitation'],
  },

  // What becomes of it
  EDIT_EVENT: { command: opening.ScheduleEventEditEventCommand },
  SET_DRAFT: { command: changing.ScheduleEventSetDraftCommand },
  SET_OPEN: { command: changing.ScheduleEventSetOpenCommand },
  CANCEL_EVENT: {
    command: changing.ScheduleEventCancelCommand,
    question: [refuse, 'cancelEvent'],
    button: refusal,
    place: 'bar',
  },
  RESTORE_EVENT: {
    command: changing.ScheduleEventRestoreCommand,
    question: [refuse],
  },
  DELETE_EVENT: {
    command: changing.ScheduleEventDeleteCommand,
    question: [refuse, 'deleteEvent'],
  },
  PUBLISH_EVENT: {
    command: changing.ScheduleEventPublishCommand,
    question: ({ hasDraftInternalPublishRequest, hasInactiveMarketRequest }) => {
      if (!hasInactiveMarketRequest) return [accept, 'publish'];
      const isForBoth = hasDraftInternalPublishRequest;
      return [publish, isForBoth ? 'publishInternallyAndToMarketplace' : 'publishToMarketplace'];
    },
  },
  PUBLISH_TO_MARKET: {
    command: changing.ScheduleEventPublishMarketCommand,
    question: [publish, 'publishToMarketplace'],
  },
  UNPUBLISH_FROM_MARKET: {
    command: changing.ScheduleEventUnpublishMarketCommand,
    question: [unpublish, 'unpublishFromMarketplace'],
  },
  EDIT_MARKET_EVENT: { command: opening.ScheduleEventEditMarketEventCommand },
  CREATE_LEAVE_REQUEST: { command: opening.ScheduleEventCreateLeaveRequestCommand },
  CLOCKING_VALIDATION: {
    command: staffing.ScheduleEventClockingValidationCommand,
    question: ({ isClockingEnabled, clocking, startsAt }) => [
      { ...accept, skipModal: false },
      isClockingEnabled && clocking?.getIsAbsent(startsAt)
        ? 'validateAbsence'
        : 'validateTimesheet',
    ],
  },
};
