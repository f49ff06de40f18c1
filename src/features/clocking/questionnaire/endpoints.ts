import { endpoint, type } from '@/http/endpoint';
import type { LocalizedNames } from '@/model/organisation/getLocalizedName';

export enum CustomFormAnswerType {
  BOOLEAN = 'BOOLEAN',
}

export enum CustomFormType {
  /** Comes with clocking in. */
  IN_FORM = 'IN_FORM',
}

export type CustomFormQuestion = {
  _id: string;
  answerType: CustomFormAnswerType;
  texts: LocalizedNames;
  mandatory: boolean;
  isAnswerNumber: boolean;
  /** What can be answered. */
  metaAnswers: { _id: string; texts: LocalizedNames; expected: boolean }[];
};

/** What is asked before somebody starts to work. */
export type CustomForm = {
  _id: string;
  names?: LocalizedNames;
  /** The title. */
  codes?: LocalizedNames;
  /** The introduction, by language. */
  headers?: LocalizedNames;
  questions: CustomFormQuestion[];
};

export type CustomFormAnswer = {
  questionId: string;
  /** Whether it is the answer that is expected, as far as the device can tell. */
  valid: boolean;
  /** The id of a choice. */
  answer?: string | null;
};

type EventFormAnswersBody = { answers: CustomFormAnswer[] };

export const customFormEndpoints = {
  get: endpoint('GET v1/groups/{groupId}/forms/punch/{formId}', { answer: type<CustomForm>() }),
  postAnswers: endpoint('POST v1/groups/{groupId}/events/{eventId}/forms/{formType}', {
    body: type<EventFormAnswersBody>(),
    answer: type<{ valid: boolean }>(),
  }),
};
