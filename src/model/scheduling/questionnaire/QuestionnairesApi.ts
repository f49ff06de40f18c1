import { Api } from '@/http/Api';
import { queryFactory } from '@/http/queryFactory';
import { useApi } from '@/http/useApi';
import { useGroupId } from '@/model/organisation/useGroupId';
import { type GetQuestionsRequest, questionnaireEndpoints } from './endpoints';
import type { GetQuestionsResponse, Questionnaire } from './Question';

export class QuestionnairesApi extends Api<{ groupId: string }> {
  readonly queries = queryFactory('questionnaires', {
    detail: (questionnaireId: string) => ({
      queryKey: [questionnaireId],
      queryFn: () => this.getById(questionnaireId),
    }),
    questionsList: (request: GetQuestionsRequest) => ({
      queryKey: [request],
      queryFn: () => this.getQuestions(request),
    }),
  });

  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/questionnaires`;
  }

  getQuestions(body: GetQuestionsRequest): Promise<GetQuestionsResponse> {
    return this.send(questionnaireEndpoints.getQuestions, { params: this.params, body });
  }
  getById(questionnaireId: string): Promise<Questionnaire> {
    return this.send(questionnaireEndpoints.getById, {
      params: { ...this.params, questionnaireId },
    });
  }
}

export const useQuestionnairesApi = (): QuestionnairesApi =>
  useApi(QuestionnairesApi, { groupId: useGroupId() });
