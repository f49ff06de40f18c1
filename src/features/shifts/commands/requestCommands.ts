import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { type EventAnswer, EventAnswerResponseStatus } from '@/model/scheduling/event/EventAnswer';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { AnswerSwapEventAnswer } from '@/model/scheduling/invitation/endpoints';
import { eventAnswerApi } from '@/model/scheduling/invitation/eventAnswerApi';
import { aboutShift } from '../events/decideOnShift';
import { ScheduleEventCustomActionCode } from './ActionCode';
import type { EventCommandStep } from './EventCommandStep';
import { ScheduleEventWriteCommand } from './ScheduleEventWriteCommand';

const { NO, YES } = EventAnswerResponseStatus;

/** Takes back the request for a replacement or a swap. */
abstract class WithdrawCommand extends ScheduleEventWriteCommand {
  protected send() {
    return eventsService.dimissRequest(this.eventId);
  }

  protected isDone({ request }: ScheduleEvent): boolean {
    // Not all lists tell of requests.
    const { request: shown } = this.scheduleEvent;
    return !request || (!!shown && request.type !== shown.type);
  }
}

export class ScheduleEventCancelRemplacementCommand extends WithdrawCommand {
  readonly actionCode = EventActionCode.CANCEL_REPLACEMENT_REQUEST;
}

export class ScheduleEventCancelSwapCommand extends WithdrawCommand {
  readonly actionCode = EventActionCode.CANCEL_SWAP_REQUEST;
}

export class ScheduleEventDismissRequestCommand extends WithdrawCommand {
  readonly actionCode = EventActionCode.DISMISS_REQUEST;
  protected override readonly confirmation = {
    actionCode: this.scheduleEvent.hasSwapRequest
      ? EventActionCode.CANCEL_SWAP_REQUEST
      : EventActionCode.CANCEL_REPLACEMENT_REQUEST,
  };
}

/** Declines all that the member was asked to swap. */
export class ScheduleEventAnswerSwapNoCommand extends ScheduleEventWriteCommand {
  readonly actionCode: ScheduleEventCustomActionCode = ScheduleEventCustomActionCode.ANSWER_SWAP_NO;
  protected readonly offeredIds: readonly string[] = [];

  override async execute(): Promise<EventCommandStep | undefined> {
    return this.write();
  }

  protected send() {
    const answers = this.ownAnswers(this.scheduleEvent).map((answer): AnswerSwapEventAnswer => ({
      answerId: answer._id,
      responseStatus: this.isOffered(answer) ? YES : NO,
    }));
    return eventAnswerApi.answerSwap(this.eventId, { answers });
  }

  protected isDone(now: ScheduleEvent): boolean {
    return this.ownAnswers(now).every((answer) =>
      this.isOffered(answer) ? answer.isInterested || answer.isSelected : answer.isRefused,
    );
  }

  /** Colleagues answer for themselves. */
  protected ownAnswers({ request }: ScheduleEvent): EventAnswer[] {
    const { currentMemberId } = this.origin;
    return (request?.answers ?? []).filter(({ memberId }) => memberId === currentMemberId);
  }

  private isOffered({ eventId }: EventAnswer): boolean {
    return !!eventId && this.offeredIds.includes(eventId);
  }
}

/** Offers the shifts that the member has ticked. */
export class ScheduleEventAnswerSwapYesCommand extends ScheduleEventAnswerSwapNoCommand {
  override readonly actionCode = ScheduleEventCustomActionCode.ANSWER_SWAP_YES;
  protected override readonly offeredIds = this.extraParams.selectedEventIds ?? [];

  override async execute(): Promise<EventCommandStep | undefined> {
    if (!this.extraParams.selectedEventIds) return undefined;
    const warning = await this.getWarningAffinityAssign(this.origin.currentMemberId);
    return warning ? this.confirm(warning) : this.write();
  }

  /** The request may be gone because the shifts are exchanged, or because nobody wants to any more. */
  protected override isDone(now: ScheduleEvent): boolean {
    return this.ownAnswers(now).length
      ? super.isDone(now)
      : now.getIsAssignedToMember(this.origin.currentMemberId);
  }
}

/** Exchanges the shift for another one. Sent twice, it would be changed back. */
abstract class SwapCommand extends ScheduleEventWriteCommand {
  protected abstract readonly withEventId?: string;

  override async execute(): Promise<EventCommandStep> {
    const { memberId } = this.scheduleEvent;
    if (!memberId || !this.withEventId) return this.refuse();
    const warning = await this.getWarningAffinityAssign(memberId, this.withEventId, this.eventId);
    return warning ? this.confirm(warning) : this.write();
  }

  protected send() {
    return eventsService.swap({ eventId: this.eventId, withEventId: this.withEventId ?? '' });
  }

  /** What comes in exchange counts as much: it may have gone to another day since. */
  protected override read(event: ScheduleEventWithRelations): unknown {
    const [other, seen] = [event, this.scheduleEvent].map(({ linkedEvents }) =>
      linkedEvents?.find(({ _id }) => _id === this.withEventId),
    );
    return [super.read(event), other && aboutShift(other, seen)];
  }

  protected isDone({ memberId }: ScheduleEvent): boolean {
    const { answers = [] } = this.scheduleEvent.request ?? {};
    return memberId === answers.find(({ eventId }) => eventId === this.withEventId)?.memberId;
  }
}

export class ScheduleEventAnswerSwapFinalChoiceCommand extends SwapCommand {
  readonly actionCode = ScheduleEventCustomActionCode.ANSWER_SWAP_FINAL_CHOICE;
  protected readonly withEventId = this.extraParams.selectedEventId;

  /** Where a manager has to agree, the choice is only noted. */
  protected override isDone(now: ScheduleEvent): boolean {
    const choice = now.request?.answers?.find(({ eventId }) => eventId === this.withEventId);
    return !!choice?.isSelected || super.isDone(now);
  }
}

export class ScheduleEventApproveSwapAsManagerCommand extends SwapCommand {
  readonly actionCode = ScheduleEventCustomActionCode.APPROVE_SWAP_AS_MANAGER;
  protected readonly withEventId = this.scheduleEvent.request?.answers?.find(
    ({ isSelected }) => isSelected,
  )?.eventId;
}
