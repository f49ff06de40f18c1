import type { DateTime } from 'luxon';
import type { LocalizedNames } from '@/model/organisation/getLocalizedName';
import { toDateTime } from '@/model/time/instants';

export enum QuestionPriority {
  MUST_HAVE = 'MUST_HAVE',
  NICE_TO_HAVE = 'NICE_TO_HAVE',
}

export enum QuestionControl {
  DROPDOWN = 'DROPDOWN',
  RADIO = 'RADIO',
}

export enum QuestionStatus {
  ACTIVE = 'ACTIVE',
  DELETED = 'DELETED',
}

export { QuestionStatus as AnswerChoiceStatus, QuestionStatus as QuestionnaireStatus };

/** By what a list of questions can be sorted. */
export enum QuestionSorts {
  createdAt = 'createdAt',
  texts = 'texts',
  priority = 'priority',
}

export class AnswerChoice {
  _id!: string;
  texts!: LocalizedNames;
  /** The answer that the company hopes for. */
  expected?: boolean;
  priority = QuestionPriority.MUST_HAVE;
}

/** A question that the company asks people who apply for its shifts. */
export class Question {
  static nested = { answerChoices: AnswerChoice };

  _id!: string;
  texts!: LocalizedNames;
  priority!: QuestionPriority;
  answerChoices?: AnswerChoice[];
  createdAt?: number;
  updatedAt?: number;

  get createdAtDateTime(): DateTime | undefined {
    return toDateTime(this.createdAt);
  }

  get updatedAtDateTime(): DateTime | undefined {
    return toDateTime(this.updatedAt);
  }

  get hasIdealAnswer(): boolean {
    return !!this.expectedIdealAnswer;
  }

  get expectedIdealAnswer(): AnswerChoice | undefined {
    return this.answerChoices?.find(({ expected }) => expected);
  }
}

/** A question ready to be taken over. */
export class QuestionTemplate extends Question {}

/** What one publication asks. */
export class Questionnaire {
  mustHaves: unknown[] = [];
  niceToHaves: unknown[] = [];
}

export class GetQuestionsResponse {
  static nested = { questions: Question };

  questions: Question[] = [];
}

export class GetQuestionTemplatesResponse {
  static nested = { questionTemplates: QuestionTemplate };

  questionTemplates: QuestionTemplate[] = [];
}
