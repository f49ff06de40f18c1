import { endpoint, type } from '@/http/endpoint';
import type { Json } from '@/http/Json';
import {
  GetQuestionsResponse,
  GetQuestionTemplatesResponse,
  Question,
  Questionnaire,
} from './Question';

export type GetQuestionsRequest = { take: number; skip: number };
export type QuestionChanges = Partial<Json<Question>>;

export const questionnaireEndpoints = {
  getQuestions: endpoint('POST v1/groups/{groupId}/questionnaires/questions/get', {
    body: type<GetQuestionsRequest>(),
    answer: GetQuestionsResponse,
  }),
  getById: endpoint('GET v1/groups/{groupId}/questionnaires/{questionnaireId}', {
    answer: Questionnaire,
  }),
  getDefaultQuestions: endpoint('GET v1/groups/{groupId}/questionnaires/questions/default', {
    answer: [Question],
  }),
  getQuestionTemplates: endpoint('GET v1/groups/{groupId}/questionnaires/questionTemplates', {
    answer: GetQuestionTemplatesResponse,
  }),
  createQuestion: endpoint('POST v1/groups/{groupId}/questionnaires/questions', {
    body: type<QuestionChanges | { questionTemplateId: string }>(),
    answer: Question,
  }),
  createQuestions: endpoint('POST v1/groups/{groupId}/questionnaires/questions/multi', {
    body: type<object>(),
  }),
  updateQuestion: endpoint('PATCH v1/groups/{groupId}/questionnaires/questions/{questionId}', {
    body: type<QuestionChanges>(),
    answer: Question,
  }),
  deleteQuestion: endpoint('DELETE v1/groups/{groupId}/questionnaires/questions/{questionId}'),
};
