import { endpoint, type } from '@/http/endpoint';
import { GetQuestionsResponse, Questionnaire } from './Question';

export type GetQuestionsRequest = { take: number; skip: number };

export const questionnaireEndpoints = {
  getQuestions: endpoint('POST v1/groups/{groupId}/questionnaires/questions/get', {
    body: type<GetQuestionsRequest>(),
    answer: GetQuestionsResponse,
  }),
  getById: endpoint('GET v1/groups/{groupId}/questionnaires/{questionnaireId}', {
    answer: Questionnaire,
  }),
  getDefaultQuestions: endpoint('GET v1/groups/{groupId}/questionnaires/questions/default'),
  getQuestionTemplates: endpoint('GET v1/groups/{groupId}/questionnaires/questionTemplates'),
  createQuestion: endpoint('POST v1/groups/{groupId}/questionnaires/questions', {
    body: type<object>(),
  }),
  createQuestions: endpoint('POST v1/groups/{groupId}/questionnaires/questions/multi', {
    body: type<object>(),
  }),
  updateQuestion: endpoint('PATCH v1/groups/{groupId}/questionnaires/questions/{questionId}', {
    body: type<object>(),
  }),
  deleteQuestion: endpoint('DELETE v1/groups/{groupId}/questionnaires/questions/{questionId}'),
};
