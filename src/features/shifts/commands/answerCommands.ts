import { i18n } from '@/i18n/i18n';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { type EventAnswer, EventAnswerResponse } from '@/model/scheduling/event/EventAnswer';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { eventAnswerApi } from '@/model/scheduling/invitation/eventAnswerApi';
import { toDateTime } from '@/model/time/instants';
import { MainNavigatorRoute } from '@/routes/main';
import { ReplacementRequestAction } from '@/routes/staffing';
import { findLastUpdate, type Update } from '../events/writeUpdate';
import { ScheduleEventCustomActionCode } from './ActionCode';
import type { EventCommandStep, StepAnswer } from './EventCommandStep';
import { ScheduleEventWriteCommand } from './ScheduleEventWriteCommand';

/** Answers an invitation: one's own, or as a manager that of somebody else. */
abstract class AnswerCommand extends ScheduleEventWriteCommand {
  protected readonly response: EventAnswerResponse = EventAnswerResponse.Yes;
  protected readonly forMemberId = this.extraParams.memberId;
  protected readonly memberId = this.forMemberId ?? this.origin.currentMemberId;
  protected readonly answer = this.scheduleEvent.getAnswerForMemberId(this.memberId);
  protected readonly answerId = this.extraParams.answerId ?? this.answer?._id;

  protected override send(
    { note, recurrenceRequest }: StepAnswer,
    now: ScheduleEvent,
  ): Promise<unknown> {
    return eventAnswerApi.updateAnswer(this.eventId, {
      eventId: this.eventId,
      answerId: this.findAnswerId(now) ?? '',
      responseStatus: this.response,
      note: this.settleNote(note, now),
      ...recurrenceRequest,
    });
  }

  /** Not all lists tell of invitations. */
  protected findAnswerId(now: ScheduleEvent): string | undefined {
    return this.answerId ?? now.getAnswerForMemberId(this.memberId)?._id;
  }

  /** An employee's own words stay, also those of a moment ago, unless a manager has something to say. */
  protected settleNote(note: string, now: ScheduleEvent): string {
    return note || (this.forMemberId && this.answerIn(now)?.note) || '';
  }

  /** Colleagues answer at the same time; of one's own answers the last holds. */
  protected override read(event: ScheduleEvent): unknown {
    const answer = this.answerIn(event);
    const isOwn = answer?.memberId === this.origin.currentMemberId;
    return [super.read(event), !isOwn && answer && this.readAnswer(answer)];
  }

  protected readAnswer({ status }: EventAnswer): unknown {
    return status;
  }

  protected override readonly findUpdate = (now: ScheduleEventWithRelations): Update => {
    const answers = now.requestWithRelations?.answersWithRelations ?? [];
    const answer = answers.find(({ _id }) => _id === this.answerId);
    return answer?.isRefused
      ? { by: answer.member, at: toDateTime(answer.updatedAt), change: 'shiftRefusedBy' }
      : findLastUpdate(now);
  };

  protected answerIn({ request }: ScheduleEvent): EventAnswer | undefined {
    return request?.answers?.find(({ _id }) => _id === this.answerId);
  }
}

export class ScheduleEventAnswerYesCommand extends AnswerCommand {
  readonly actionCode = EventActionCode.ANSWER_YES;
  protected override readonly confirmation = this.forMemberId
    ? { actionCode: EventActionCode.ASSIGN_V2 }
    : { note: true, sentNote: this.answer?.isInterested ? this.answer.note : undefined };
  protected override readonly scope = this.scheduleEvent.isRecurrent && this.confirmation;

  /** Whoever has said yes meanwhile gets the shift all the more. */
  protected override readAnswer({ isRefused }: EventAnswer): unknown {
    return isRefused;
  }

  override async execute(): Promise<EventCommandStep> {
    const warning = await this.getWarningAffinityAssign(this.memberId);
    return this.scope ? this.chooseScope(undefined, warning) : this.confirm(warning);
  }

  protected override async send(answer: StepAnswer, now: ScheduleEvent) {
    if (!this.findAnswerId(now)) this.refuse();
    return super.send(answer, now);
  }

  protected isDone(now: ScheduleEvent, { note }: StepAnswer): boolean {
    const answer = this.answerIn(now);
    const isSaid = !this.forMemberId && !!answer?.isInterested && (answer.note ?? '') === note;
    return isSaid || now.getIsAssignedToMember(this.memberId);
  }
}

export class ScheduleEventAnswerNoCommand extends AnswerCommand {
  readonly actionCode = EventActionCode.ANSWER_NO;
  protected override readonly response = EventAnswerResponse.No;
  protected override readonly confirmation = {
    note: true,
    sentNote: this.answer?.isRefused ? this.answer.note : undefined,
    message: this.forMemberId && i18n.t('event:detail.actionConfirmation.forceDecline'),
  };
  protected override readonly scope = this.mayChooseScope && {};

  protected isDone(now: ScheduleEvent, { note }: StepAnswer): boolean {
    const answer = this.answerIn(now);
    return !!answer?.isRefused && (answer.note ?? '') === this.settleNote(note, now);
  }
}

/** The requester of a swap takes one of the offers. */
export class ScheduleEventAcceptSwapCommand extends AnswerCommand {
  readonly actionCode = ScheduleEventCustomActionCode.ACCEPT_SWAP;
  protected override readonly confirmation = { note: true };

  override async execute(): Promise<EventCommandStep> {
    const { checkAffinity } = this.extraParams;
    return this.confirm(
      checkAffinity ? await this.getWarningAffinityAssign(this.memberId) : undefined,
    );
  }

  protected isDone(now: ScheduleEvent): boolean {
    const { memberId } = this.answerIn(this.scheduleEvent) ?? {};
    const answer = this.answerIn(now);
    return (
      !!(answer?.isSelected || answer?.isAccepted) ||
      (!!memberId && now.getIsAssignedToMember(memberId))
    );
  }
}

/** A manager takes the shift without asking anybody. */
export class ScheduleEventAnswerYesAsManagerCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.ANSWER_YES_AS_MANAGER;
  protected override readonly scope = this.mayChooseScope && {};

  override async execute(): Promise<EventCommandStep> {
    const warning = await this.getWarningAffinityAssign(this.origin.currentMemberId);
    return this.scope ? this.chooseScope(undefined, warning) : this.confirm(warning);
  }

  protected send({ recurrenceRequest }: StepAnswer) {
    return eventsService.takeEvent(this.eventId, recurrenceRequest);
  }

  protected isDone(now: ScheduleEvent): boolean {
    const { currentMemberId } = this.origin;
    return (
      now.getIsAssignedToMember(currentMemberId) ||
      !!now.getAnswerForMemberId(currentMemberId)?.isAccepted
    );
  }
}

export class ScheduleEventApproveCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.APPROVE_EVENT;

  protected send() {
    return eventsService.updateShiftApproval(this.eventId, true);
  }

  protected isDone({ approvalState }: ScheduleEvent): boolean {
    return approvalState?.status === ApprovalStatus.APPROVED;
  }
}

export class ScheduleEventDenyCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.DENY_EVENT;
  protected override readonly confirmation = { note: true };

  protected send({ note }: StepAnswer) {
    return eventsService.updateShiftApproval(this.eventId, false, note);
  }

  protected isDone(now: ScheduleEvent, { note }: StepAnswer): boolean {
    const isRefused = now.approvalState?.status === ApprovalStatus.REFUSED;
    return isRefused && this.isTold(note, now.approvalUpdatedByMemberId);
  }
}

export class ScheduleEventApproveRequestCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.APPROVE_REQUEST;

  /** Who looks for a replacement decides on a screen of its own. */
  override async execute(): Promise<EventCommandStep | undefined> {
    if (!this.scheduleEvent.hasReplacementRequest) return this.confirm();
    this.origin.navigation.navigate(MainNavigatorRoute.Replacement, {
      eventId: this.eventId,
      action: ReplacementRequestAction.Confirm,
    });
    return undefined;
  }

  protected send() {
    return eventsService.updateRequestApproval(this.eventId, { isApproved: true });
  }

  protected isDone({ request }: ScheduleEvent): boolean {
    return !!request?.isApproved;
  }
}

export class ScheduleEventDenyRequestCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.DENY_REQUEST;
  protected override readonly confirmation = { note: true };

  protected send({ note }: StepAnswer) {
    return eventsService.updateRequestApproval(this.eventId, {
      isApproved: false,
      refusalReason: note,
    });
  }

  protected isDone(now: ScheduleEvent, { note }: StepAnswer): boolean {
    return now.isRequestRefused && this.isTold(note, now.requestApprovalMemberId);
  }
}

export class ScheduleEventConfirmStandbyCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.CONFIRM_EVENT;

  protected send() {
    return eventsService.confirmStandby(this.eventId);
  }

  protected isDone({ isStandby }: ScheduleEvent): boolean {
    return !isStandby;
  }
}
