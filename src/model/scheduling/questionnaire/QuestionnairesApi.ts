import { Api } from '@/http/Api';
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
}

export const useQuestionnairesApi = () => useGroupApi(QuestionnairesApi);
