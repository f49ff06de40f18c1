import type { QueryKey } from '@tanstack/react-query';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { keysOfEvent } from '../events/eventKeys';
import { aboutShift, type ShiftDecision } from '../events/decideOnShift';
import type { EventCommandStep, QuestionStep, StepAnswer, WriteStep } from './EventCommandStep';
import { findWarning } from './findWarning';
import { ScheduleEventBaseCommand } from './ScheduleEventBaseCommand';

type Question = Partial<Omit<QuestionStep, 'type' | 'event' | 'onSuccess'>>;

/** An action that the service carries out. Unless told otherwise it is confirmed first. */
export abstract class ScheduleEventWriteCommand extends ScheduleEventBaseCommand {
  /** What is special about the confirmation. */
  protected readonly confirmation: Question = {};
  /** Set where the person may choose how far the action reaches. */
  protected readonly scope?: Question | false;

  /** `now` is the shift as it has just been loaded. */
  protected abstract send(answer: StepAnswer, now: ScheduleEvent): Promise<unknown>;

  /** Whether the shift, loaded anew, shows that the action has been carried out. */
  protected abstract isDone(now: ScheduleEvent, answer: StepAnswer): boolean;

  /** Whether nothing that was typed is lost: a colleague who was faster has said something else, or nothing. */
  protected isTold(note: string, byMemberId: string | undefined): boolean {
    return !note || !byMemberId || byMemberId === this.origin.currentMemberId;
  }

  /** What the person decides on: where others have changed it since, nothing is sent. */
  protected read(event: ScheduleEvent): unknown {
    return aboutShift(event, this.scheduleEvent);
  }

  /** Who has changed that, if it was not whoever has changed the shift last. */
  protected readonly findUpdate?: ShiftDecision['findUpdate'];

  /** Whether nothing is left of the shift afterwards. */
  protected readonly isGoneDone: boolean = false;

  protected onDone(_answer: StepAnswer): void {}

  /** Whoever gets the shift may have got another one while the person was being asked. */
  private findNewWarning?: () => ReturnType<typeof findWarning>;

  private async sendAnswer(answer: StepAnswer, now: ScheduleEvent): Promise<unknown> {
    const warning = await this.findNewWarning?.();
    if (warning) throw new ChangedByOthersError({}, warning.warningMessages.join('\n'));
    return this.send(answer, now);
  }

  protected get staleKeys(): readonly QueryKey[] {
    return keysOfEvent(this.eventId);
  }

  /** Whether the shift is one of many, and the person may decide about all of them. */
  protected get mayChooseScope(): boolean {
    return this.scheduleEvent.isRecurrent && this.origin.userCanChangeRecurrence;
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

  /** Without an answer nothing was asked. */
  protected write(given?: StepAnswer): WriteStep {
    const answer = given ?? { note: '' };
    return {
      type: 'write',
      decision: {
        event: this.scheduleEvent,
        ownId: this.origin.currentMemberId,
        read: (event) => this.read(event),
        isDone: (now) => (now ? this.isDone(now, answer) : this.isGoneDone),
        send: (now) => (given ? this.sendAnswer(answer, now) : this.send(answer, now)),
        findUpdate: this.findUpdate,
        request: { action: this.actionCode, ...answer.recurrenceRequest },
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
    const gift = { memberId, eventId, skipEventId };
    const code = this.confirmation.actionCode ?? this.actionCode;
    const warning = await findWarning(gift, code);
    this.findNewWarning = () => findWarning(gift, code, warning?.warningMessages);
    return warning;
  }
}
