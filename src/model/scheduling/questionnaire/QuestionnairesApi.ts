import { Api } from '@/http/Api';
import { query, queryFactory } from '@/http/queryFactory';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { questionnaireEndpoints } from './endpoints';

export class QuestionnairesApi extends Api<InGroup> {
  getQuestions = this.operation(questionnaireEndpoints.getQuestions);
  getById = this.operation(questionnaireEndpoints.getById);

  queries = queryFactory('questionnaires', {
    detail: query(this.getById),
    questionsList: query(this.getQuestions),
  });
}

export const useQuestionnairesApi = () => useGroupApi(QuestionnairesApi);
