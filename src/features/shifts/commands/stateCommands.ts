import type { QueryKey } from '@tanstack/react-query';
import { EventActionCode } from '@/model/scheduling/event/EventActionCode';
import { eventsService } from '@/model/scheduling/event/eventsService';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { listKeys } from '../events/eventKeys';
import type { EventCommandStep, StepAnswer, WriteStep } from './EventCommandStep';
import { ScheduleEventWriteCommand } from './ScheduleEventWriteCommand';

/** Changes what can be changed back with one press, and so asks for nothing but the scope. */
abstract class ReversibleCommand extends ScheduleEventWriteCommand {
  protected override readonly scope = this.mayChooseScope && {};

  override async execute(): Promise<EventCommandStep> {
    return this.chooseScope();
  }
}

export class ScheduleEventSetDraftCommand extends ReversibleCommand {
  readonly actionCode = EventActionCode.SET_DRAFT;

  protected send({ recurrenceRequest }: StepAnswer) {
    return eventsService.draft(this.eventId, recurrenceRequest);
  }

  protected isDone({ isDraft }: ScheduleEvent): boolean {
    return isDraft;
  }
}

/** Takes the shift away from its member. */
export class ScheduleEventSetOpenCommand extends ReversibleCommand {
  readonly actionCode = EventActionCode.SET_OPEN;

  protected send({ recurrenceRequest }: StepAnswer) {
    return eventsService.open(this.eventId, recurrenceRequest);
  }

  protected isDone({ isOpen }: ScheduleEvent): boolean {
    return isOpen;
  }
}

export class ScheduleEventRestoreCommand extends ReversibleCommand {
  readonly actionCode = EventActionCode.RESTORE_EVENT;

  protected send({ recurrenceRequest }: StepAnswer) {
    return eventsService.restoreEvent(this.eventId, recurrenceRequest);
  }

  protected isDone({ isCancelled }: ScheduleEvent): boolean {
    return !isCancelled;
  }
}

export class ScheduleEventCancelCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.CANCEL_EVENT;
  protected override readonly scope = this.mayChooseScope && { note: true };

  protected send({ recurrenceRequest, note }: StepAnswer) {
    return eventsService.cancelEvent(this.eventId, recurrenceRequest, note || undefined);
  }

  protected isDone({ isCancelled, updatedByMemberId }: ScheduleEvent, { note }: StepAnswer) {
    return isCancelled && this.isTold(note, updatedByMemberId);
  }
}

export class ScheduleEventDeleteCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.DELETE_EVENT;
  protected override readonly scope = this.mayChooseScope && {};
  protected override readonly isGoneDone = true;

  /** Not the shift itself: its screen would find it gone before it closes. */
  protected override get staleKeys(): readonly QueryKey[] {
    return listKeys;
  }

  protected send({ recurrenceRequest }: StepAnswer) {
    return eventsService.delete(this.eventId, recurrenceRequest);
  }

  protected override write(answer?: StepAnswer): WriteStep {
    return { ...super.write(answer), eventId: undefined };
  }

  protected isDone(): boolean {
    return false;
  }

  protected override onDone(): void {
    this.origin.closeScreen();
  }
}

const isPublic = (event: ScheduleEvent): boolean =>
  (event.hasAssignedMember || event.isPublished) &&
  !event.isDraft &&
  !event.hasInactiveMarketRequest;

export class ScheduleEventPublishCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.PUBLISH_EVENT;
  protected override readonly scope = this.scheduleEvent.isOpen && this.mayChooseScope && {};

  protected send({ recurrenceRequest }: StepAnswer) {
    return eventsService.publish(this.eventId, recurrenceRequest);
  }

  protected isDone(now: ScheduleEvent): boolean {
    // What is public already may be so on the job portal alone.
    return isPublic(now) && !isPublic(this.scheduleEvent);
  }
}

export class ScheduleEventPublishMarketCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.PUBLISH_TO_MARKET;

  /** Candidates have to know where to go. */
  override async execute(): Promise<EventCommandStep> {
    const { scheduleEvent: event, actionCode } = this;
    return event.location?.locData?.address
      ? this.confirm()
      : { type: 'incompleteLocation', event, actionCode };
  }

  protected send() {
    return eventsService.publishToMarketplace(this.eventId, {});
  }

  protected isDone({ isPublishedExternally }: ScheduleEvent): boolean {
    return isPublishedExternally;
  }
}

export class ScheduleEventUnpublishMarketCommand extends ScheduleEventWriteCommand {
  readonly actionCode = EventActionCode.UNPUBLISH_FROM_MARKET;

  protected send() {
    return eventsService.unpublishFromMarketplace(this.eventId);
  }

  protected isDone({ isPublishedExternally }: ScheduleEvent): boolean {
    return !isPublishedExternally;
  }

  protected override onDone(): void {
    this.extraParams.callback?.();
  }
}
