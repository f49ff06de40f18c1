import type { QueryKey } from '@tanstack/react-query';
import { currentLanguage } from '@/http/locale';
import { i18n } from '@/i18n/i18n';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { eventAnswerApi } from '@/model/scheduling/invitation/eventAnswerApi';
import { keysOfEvent } from '../events/eventKeys';
import { aboutShift, type ShiftDecision } from '../events/decideOnShift';
import type { EventCommandStep, QuestionStep, StepAnswer, WriteStep } from './EventCommandStep';
import { nameOfAction } from './nameOfAction';
import { ScheduleEventBaseCommand } from './ScheduleEventBaseCommand';

type Question = Partial<Omit<QuestionStep, 'type' | 'event' | 'onSuccess'>>;

/** An action that the service carries out. Unless told otherwise it is confirmed first. */
export abstract class ScheduleEventWriteCommand extends ScheduleEventBaseCommand {
  /** What is special about the confirmation. */
  protected readonly confirmation: Question = {};
  /** Set where the person may choose how far the action reaches. */
  protected readonly scope?: Question | false;

  protected abstract send(answer: StepAnswer): Promise<unknown>;

  /** Whether the shift, loaded anew, shows that the action has been carried out. */
  protected abstract isDone(now: ScheduleEvent, answer: StepAnswer): boolean;

  /** What the person decides on: where others have changed it since, nothing is sent. */
  protected read(event: ScheduleEvent): unknown {
    return aboutShift(event);
  }

  /** Who has changed that, if it was not whoever has changed the shift last. */
  protected readonly findUpdate?: ShiftDecision['findUpdate'];

  /** Whether nothing is left of the shift afterwards. */
  protected readonly isGoneDone: boolean = false;

  protected onDone(_answer: StepAnswer): void {}

  protected get staleKeys(): readonly QueryKey[] {
    return keysOfEvent(this.eventId);
  }

  /** Whether the shift is one of many, and the person may decide about all of them. */
  protected get mayChooseScope(): boolean {
    return this.scheduleEvent.isRecurrent && this.origin.userCanChangeRecurrence;
  }

  protected hasChangedHands({ memberId }: ScheduleEvent): boolean {
    return memberId !== this.scheduleEvent.memberId;
  }

  async execute(): Promise<EventCommandStep | undefined> {
    return this.confirm();
  }

  protected confirm(question?: Question): EventCommandStep {
    return {
      type: 'confirmation',
      event: this.scheduleEvent,
      actionCode: this.actionCode,
      ...this.confirmation,
      ...question,
      onSuccess: (answer) => this.chooseScope(answer),
    };
  }

  /** Goes on at once where there is nothing to choose. */
  protected chooseScope(before: StepAnswer = { note: '' }, question?: Question): EventCommandStep {
    if (!this.scope) return this.write(before);
    return {
      type: 'recurrence',
      event: this.scheduleEvent,
      actionCode: this.actionCode,
      ...this.scope,
      ...question,
      onSuccess: ({ note, recurrenceRequest }) =>
        this.write({ note: note || before.note, recurrenceRequest }),
    };
  }

  protected write(answer: StepAnswer = { note: '' }): WriteStep {
    return {
      type: 'write',
      decision: {
        event: this.scheduleEvent,
        ownId: this.origin.currentMemberId,
        read: (event) => this.read(event),
        isDone: (now) => (now ? this.isDone(now, answer) : this.isGoneDone),
        send: () => this.send(answer),
        findUpdate: this.findUpdate,
        scope: answer.recurrenceRequest,
      },
      staleKeys: this.staleKeys,
      eventId: this.eventId,
      onDone: () => this.onDone(answer),
    };
  }

  /** What the service has against giving a shift to a member, as a question. */
  protected async getWarningAffinityAssign(
    memberId: string,
    eventId = this.eventId,
    skipEventId?: string,
  ): Promise<Question | undefined> {
    const { warningMessages } = await eventAnswerApi.getAffinity(eventId, {
      memberId,
      locale: currentLanguage,
      skipEventId,
    });
    const count = warningMessages?.length;
    if (!count) return undefined;
    const action = nameOfAction(this.confirmation.actionCode ?? this.actionCode);
    return {
      warningMessages,
      message: i18n.t('event:affinityType.affinityMessage', { count, action }),
    };
  }
}
