import { Api } from '@/http/Api';
import { queryFactory } from '@/http/queryFactory';
import { useApi } from '@/http/useApi';
import { useGroupId } from '../useGroupId';
import {
  type GetApplicableQualificationsRequest,
  type GetApplicableQualificationsResponse,
  qualificationEndpoints,
} from './endpoints';

export class QualificationsApi extends Api<{ groupId: string }> {
  readonly queries = queryFactory('qualifications', {
    getApplicable: (request: GetApplicableQualificationsRequest) => ({
      queryKey: ['applicable', request],
      queryFn: () => this.getApplicable(request),
    }),
  });

  get baseUrl(): string {
    return `${this.apiUrl}/v1/groups/${this.params.groupId}/qualifications`;
  }

  /** Those that a shift of this team, position and location asks for. */
  getApplicable(
    body: GetApplicableQualificationsRequest,
  ): Promise<GetApplicableQualificationsResponse> {
    return this.send(qualificationEndpoints.getApplicable, { params: this.params, body });
  }
}

export const useQualificationsApi = (): QualificationsApi =>
  useApi(QualificationsApi, { groupId: useGroupId() });
