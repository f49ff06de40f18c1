import type { QueryKey } from '@tanstack/react-query';
import type { RecurrenceRequest } from '@/model/scheduling/event/RecurrenceRequest';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import type { ShiftDecision } from '../events/decideOnShift';
import type { ActionCode } from './ActionCode';

/** What a person has said in the dialogs of a command. */
export type StepAnswer = {
  /** Empty when nothing was typed. */
  note: string;
  /** How far the action reaches, for a shift of a series. */
  recurrenceRequest?: RecurrenceRequest;
};

type AboutShift = {
  event: ScheduleEventWithRelations;
  /** Picks the look and the words. */
  actionCode: ActionCode;
};

/** Whether it is meant, or how far it reaches. */
export type QuestionStep = AboutShift & {
  type: 'confirmation' | 'recurrence';
  /** Takes the place of the question that the action code stands for. */
  message?: string;
  warningMessages?: string[];
  /** Offers a field for a note. */
  note?: boolean;
  /** What stands in it: the note that was sent with the same answer before. */
  sentNote?: string;
  onSuccess: (answer: StepAnswer) => EventCommandStep;
};

/** A dialog that sees to everything itself. */
export type DialogStep = AboutShift & { type: 'editMarketEvent' | 'incompleteLocation' };

/** What is sent to the service once nothing is left to ask. */
export type WriteStep = {
  type: 'write';
  decision: ShiftDecision;
  staleKeys: readonly QueryKey[];
  /** Absent where nothing is left of the shift. */
  eventId?: string;
  onDone: () => void;
};

/** What comes next for a command. */
export type EventCommandStep = QuestionStep | DialogStep | WriteStep;

/** Gets the shift as it is now, where the service has told. */
export type OnCommandSuccess = (event?: ScheduleEvent) => void;
