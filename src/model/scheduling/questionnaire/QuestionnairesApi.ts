import { Api } from '@/http/Api';
import { query, queryFactory } from '@/http/queryFactory';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { questionnaireEndpoints } from './endpoints';

export class QuestionnairesApi extends Api<InGroup> {
  getQuestions = this.operation(questionnaireEndpoints.getQuestions);
  getById = this.operation(questionnaireEndpoints.getById);
  getDefaultQuestions = this.operation(questionnaireEndpoints.getDefaultQuestions);
  getQuestionTemplates = this.operation(questionnaireEndpoints.getQuestionTemplates);
  createQuestion = this.operation(questionnaireEndpoints.createQuestion);
  createQuestions = this.operation(questionnaireEndpoints.createQuestions);
  createQuestionFromTemplate = (questionTemplateId: string) =>
    this.createQuestion({ questionTemplateId });
  updateQuestion = this.operation(questionnaireEndpoints.updateQuestion);
  deleteQuestion = this.operation(questionnaireEndpoints.deleteQuestion);

  queries = queryFactory('questionnaires', {
    detail: query(this.getById),
    defaultQuestions: query(this.getDefaultQuestions, 'defaultQuestions'),
    questionsList: query(this.getQuestions),
    questionTemplates: query(this.getQuestionTemplates, 'questionTemplates'),
  });
}

export const useQuestionnairesApi = () => useGroupApi(QuestionnairesApi);
